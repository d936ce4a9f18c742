namespace Tarvenor.Engine;

/// <summary>An asynchronous request for an asset.</summary>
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

    /// <summary>Null if the bundle does not contain the asset.</summary>
    public EngineObject? Asset { get; private set; }
}
