namespace Tarvenor.Ui.Framework.Signals;

/// No object of the city is picked any more.
public sealed class UiGameObjectDeselectedSignal : Signal<SceneObject?>;
