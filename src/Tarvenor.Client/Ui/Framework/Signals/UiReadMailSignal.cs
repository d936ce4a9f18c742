namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player reads a mail.</summary>
public sealed class UiReadMailSignal : UiMailSignal;
