namespace Tarvenor.Model.Payments;

/// The shop has been left.
public sealed class PaymentDialogClosedSignal : Signal;
