namespace Tarvenor.WorldMap.Entities;

/// <summary>Finds the template of an alliance building by its type. If a type is configured several times, the last entry holds.</summary>
public sealed class WmGfxAllianceBuildings(WmGfxManager.SAllianceBuilding[] buildings)
{
    readonly Dictionary<AllianceBuildingType, WmAllianceBuildingGfxModel> m_models =
        buildings.GroupBy(b => b.m_buildingType).ToDictionary(g => g.Key, g => new WmAllianceBuildingGfxModel(g.Last().m_template));

    public WmAllianceBuildingGfxModel? GetAllianceBuilding(AllianceBuildingType type) => m_models.GetValueOrDefault(type);
}
