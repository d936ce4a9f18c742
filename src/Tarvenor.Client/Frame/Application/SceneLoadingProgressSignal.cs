namespace Tarvenor.Frame.Application;

/// <summary>How much of the scene stands, 0 to 1.</summary>
public sealed class SceneLoadingProgressSignal : Signal<float>;
