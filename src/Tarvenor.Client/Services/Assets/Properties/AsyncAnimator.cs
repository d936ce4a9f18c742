/*
 * Passes the loaded controller on unchanged and holds no placeholder, so `Asset` stays null until
 * the request that the constructor starts has finished.
 */
using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Services.Assets.Properties;

/// <summary>An animator controller that is loaded asynchronously.</summary>
public sealed class AsyncAnimator : AsyncBase<AnimatorController>
{
    public AsyncAnimator(AssetLocation location, Action<IAsync<AnimatorController>>? callback = null,
        int priority = int.MaxValue, bool blockLoadingScreen = false) =>
        LoadInternal(location, callback, priority, blockLoadingScreen);

    protected override AnimatorController? OnAssetLoaded(AnimatorController? animator) => animator;
}
