namespace Tarvenor.WorldMap.Data;

/// Something that claims territory.
public interface IObjectWithRegion
{
    Region[] Regions { get; }
    /// The owning alliance; 0 for a battleground.
    int OwnerId { get; }
}
