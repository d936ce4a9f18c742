namespace Tarvenor.Services.Assets.Records;

/// <summary>The common part of all asset records.</summary>
public interface IAsset
{
    /// <summary>The event during which the record applies; empty if it always does.</summary>
    string EventName { get; }
    /// <summary>Among records with the same key, the highest priority wins.</summary>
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
