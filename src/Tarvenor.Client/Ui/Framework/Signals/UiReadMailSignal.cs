namespace Tarvenor.Ui.Framework.Signals;

/// The player reads a mail.
public sealed class UiReadMailSignal : UiMailSignal;
