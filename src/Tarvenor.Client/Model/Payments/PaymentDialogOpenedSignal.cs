namespace Tarvenor.Model.Payments;

/// <summary>The shop has finished opening.</summary>
public sealed class PaymentDialogOpenedSignal : Signal;
