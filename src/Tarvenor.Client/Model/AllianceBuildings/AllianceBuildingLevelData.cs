using static Tarvenor.Model.AllianceBuildings.AllianceBuildingsModel;

namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The definition of one level of an alliance building.</summary>
public sealed record AllianceBuildingLevelData
{
    public AllianceBuildingLevelData() { }

    public AllianceBuildingLevelData(Resp.AllianceBuildingLevelData message)
    {
        Level = message.level;
        ConstructionPoints = message.constructionPoints;
        AlliancePower = message.alliancePower;
        TerritorySize = message.territorySize;
        ResourceType = (WmResourceType)message.resourceName;
        ResourcesTotal = message.resourcesTotal;
        MaxTroopsCapacity = message.maxTroopCapacity;
        GlobalModifiers = [.. message.globalModifiers.Select(modifier => new AllianceBuildingLevelModifierData(modifier.target, modifier.values))];
        TerritoryModifiers = [.. message.territoryModifiers.Select(modifier => new AllianceBuildingLevelModifierData(modifier.target, modifier.values))];
    }

    public int Level { get; init; }
    /// <summary>The work that it takes to build it.</summary>
    public long ConstructionPoints { get; init; }
    public long AlliancePower { get; init; }
    /// <summary>Tiles around it, on each side.</summary>
    public int TerritorySize { get; init; }
    public WmResourceType ResourceType { get; init; }
    public long ResourcesTotal { get; init; }
    public long MaxTroopsCapacity { get; init; }
    /// <summary>Bonuses of the whole alliance.</summary>
    public AllianceBuildingLevelModifierData[] GlobalModifiers { get; init; } = [];
    /// <summary>Bonuses inside the territory.</summary>
    public AllianceBuildingLevelModifierData[] TerritoryModifiers { get; init; } = [];
}
