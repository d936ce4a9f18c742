namespace Tarvenor.Ui.Framework.Signals;

/// The server has deleted a mail.
public sealed class UiMailDeletedSignal : UiMailSignal;
