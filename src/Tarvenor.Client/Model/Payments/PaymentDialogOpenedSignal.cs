namespace Tarvenor.Model.Payments;

/// The shop has finished opening.
public sealed class PaymentDialogOpenedSignal : Signal;
