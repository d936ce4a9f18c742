namespace Tarvenor.Services.Assets.Records;

/// How something of the game is loaded.
public interface IAsset
{
    /// The event that it belongs to; empty for what counts always.
    string EventName { get; }
    /// Of two with one key the higher one counts.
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
