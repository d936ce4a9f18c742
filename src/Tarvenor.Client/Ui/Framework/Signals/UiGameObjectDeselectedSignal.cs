namespace Tarvenor.Ui.Framework.Signals;

/// <summary>No object of the city is picked any more.</summary>
public sealed class UiGameObjectDeselectedSignal : Signal<SceneObject?>;
