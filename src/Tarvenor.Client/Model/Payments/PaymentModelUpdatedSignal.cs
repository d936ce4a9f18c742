namespace Tarvenor.Model.Payments;

/// <summary>The products of the shop arrived; the tag they were asked by.</summary>
public sealed class PaymentModelUpdatedSignal : Signal<string>;
