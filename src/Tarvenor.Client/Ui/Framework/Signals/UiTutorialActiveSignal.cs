namespace Tarvenor.Ui.Framework.Signals;

/// Whether dialogs may open by themselves; not while a lesson is given.
public sealed class UiTutorialActiveSignal : Signal<bool>;
