namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The server has emptied a box.</summary>
public sealed class UiAllMailsDeletedSignal : UiMailSignal;
