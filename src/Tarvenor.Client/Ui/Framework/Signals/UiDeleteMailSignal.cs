namespace Tarvenor.Ui.Framework.Signals;

/// Deletes a mail.
public sealed class UiDeleteMailSignal : UiMailSignal;
