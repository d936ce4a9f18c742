namespace Tarvenor.Frame.Application;

/// A game scene is gone; its name.
public sealed class SceneUnloadedSignal : Signal<string>;
