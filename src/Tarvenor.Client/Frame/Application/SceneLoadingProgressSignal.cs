namespace Tarvenor.Frame.Application;

/// How much of the scene stands, 0 to 1.
public sealed class SceneLoadingProgressSignal : Signal<float>;
