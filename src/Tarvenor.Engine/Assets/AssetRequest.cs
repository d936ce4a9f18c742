namespace Tarvenor.Engine;

/// An asynchronous request for an asset.
public sealed class AssetRequest : AsyncOperation
{
    internal AssetRequest(Func<EngineObject?> load, Action? prepare) => Background.Run(
        prepare,
        () =>
        {
            Asset = load();
            Finish();
        },
        Finish);

    /// Null if the bundle does not contain the asset.
    public EngineObject? Asset { get; private set; }
}
