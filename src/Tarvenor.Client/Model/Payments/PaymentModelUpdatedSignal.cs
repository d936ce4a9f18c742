namespace Tarvenor.Model.Payments;

/// The products of the shop arrived; the tag they were asked by.
public sealed class PaymentModelUpdatedSignal : Signal<string>;
