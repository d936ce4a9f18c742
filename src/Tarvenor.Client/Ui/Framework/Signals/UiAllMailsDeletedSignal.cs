namespace Tarvenor.Ui.Framework.Signals;

/// The server has emptied a box.
public sealed class UiAllMailsDeletedSignal : UiMailSignal;
