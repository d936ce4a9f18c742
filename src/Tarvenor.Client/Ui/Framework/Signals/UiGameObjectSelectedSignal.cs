namespace Tarvenor.Ui.Framework.Signals;

/// An object of the city was picked.
public sealed class UiGameObjectSelectedSignal : Signal<SceneObject?>;
