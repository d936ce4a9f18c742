namespace Tarvenor.Frame.Application;

/// <summary>How much of the content is there, 0 to 1.</summary>
public sealed class LoadingAssetBundlesProgressSignal : Signal<float>;
