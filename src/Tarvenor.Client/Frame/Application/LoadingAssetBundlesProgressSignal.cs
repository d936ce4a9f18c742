namespace Tarvenor.Frame.Application;

/// How much of the content is there, 0 to 1.
public sealed class LoadingAssetBundlesProgressSignal : Signal<float>;
