namespace Tarvenor.WorldMap.Data;

/// <summary>Something that claims territory.</summary>
public interface IObjectWithRegion
{
    Region[] Regions { get; }
    /// <summary>The owning alliance; 0 for a battleground.</summary>
    int OwnerId { get; }
}
