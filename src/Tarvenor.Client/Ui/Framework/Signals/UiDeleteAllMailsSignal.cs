namespace Tarvenor.Ui.Framework.Signals;

/// Deletes all mails of a box.
public sealed class UiDeleteAllMailsSignal : UiMailSignal;
