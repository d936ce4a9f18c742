namespace Tarvenor.Ui.Framework.Signals;

/// The server has deleted several mails of a box.
public sealed class UiMailsDeletedSignal : UiMailSignal;
