namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The server has deleted a mail.</summary>
public sealed class UiMailDeletedSignal : UiMailSignal;
