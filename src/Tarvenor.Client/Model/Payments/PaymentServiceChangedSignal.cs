namespace Tarvenor.Model.Payments;

/// <summary>The server has sent the products of one shop tag.</summary>
public sealed class PaymentServiceChangedSignal : Signal<Resp.PaymentProductList>;
