using Tarvenor.WorldMap.Data;

namespace Tarvenor.Model.AllianceBuildings;

/// What a level of an alliance building is like.
public sealed record AllianceBuildingLevelData
{
    public int Level { get; init; }
    /// Work until it stands.
    public long ConstructionPoints { get; init; }
    public long AlliancePower { get; init; }
    /// Tiles around it, on each side.
    public int TerritorySize { get; init; }
    public WmResourceType ResourceType { get; init; }
    public long ResourcesTotal { get; init; }
    public long MaxTroopsCapacity { get; init; }
}
