namespace Tarvenor.Services.Assets.Records;

/// The common part of all asset records.
public interface IAsset
{
    /// The event during which the record applies; empty if it always does.
    string EventName { get; }
    /// Among records with the same key, the highest priority wins.
    int Priority { get; }
    int LoadingPriority { get; }
    bool BlockLoadingScreen { get; }
}

public abstract class Asset : IAsset
{
    public string EventName { get; set; } = "";
    public int Priority { get; set; }
    public int LoadingPriority { get; set; } = int.MaxValue;
    public bool BlockLoadingScreen { get; set; }
}
