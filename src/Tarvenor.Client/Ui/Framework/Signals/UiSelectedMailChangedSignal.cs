namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Another mail is chosen.</summary>
public sealed class UiSelectedMailChangedSignal : UiMailSignal;
