namespace Tarvenor.Frame.Application;

/// <summary>A game scene is gone; its name.</summary>
public sealed class SceneUnloadedSignal : Signal<string>;
