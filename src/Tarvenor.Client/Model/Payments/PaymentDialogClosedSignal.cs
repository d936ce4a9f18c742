namespace Tarvenor.Model.Payments;

/// <summary>The shop has been left.</summary>
public sealed class PaymentDialogClosedSignal : Signal;
