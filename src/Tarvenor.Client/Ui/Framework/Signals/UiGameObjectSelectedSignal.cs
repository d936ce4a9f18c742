namespace Tarvenor.Ui.Framework.Signals;

/// <summary>An object of the city was picked.</summary>
public sealed class UiGameObjectSelectedSignal : Signal<SceneObject?>;
