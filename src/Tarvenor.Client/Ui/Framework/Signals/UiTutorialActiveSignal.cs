namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Whether dialogs may open by themselves; not while a lesson is given.</summary>
public sealed class UiTutorialActiveSignal : Signal<bool>;
