namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The server has deleted several mails of a box.</summary>
public sealed class UiMailsDeletedSignal : UiMailSignal;
