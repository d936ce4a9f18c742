namespace Tarvenor.Model.Payments;

/// The server has sent the products of one shop tag.
public sealed class PaymentServiceChangedSignal : Signal<Resp.PaymentProductList>;
