namespace Tarvenor.Ui.Framework.Signals;

/// Another mail is chosen.
public sealed class UiSelectedMailChangedSignal : UiMailSignal;
