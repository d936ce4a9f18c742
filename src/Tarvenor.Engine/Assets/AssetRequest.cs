namespace Tarvenor.Engine;

/// An asset that is being loaded.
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

    /// None if the bundle does not hold it.
    public EngineObject? Asset { get; private set; }
}
