namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Deletes all mails of a box.</summary>
public sealed class UiDeleteAllMailsSignal : UiMailSignal;
