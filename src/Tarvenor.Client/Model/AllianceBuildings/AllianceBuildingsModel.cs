using Tarvenor.Frame;

namespace Tarvenor.Model.AllianceBuildings;

// STAND-IN(alliances): nothing fills the model.
/// What the buildings of alliances are like.
public sealed class AllianceBuildingsModel : TvModel
{
    Dictionary<Shr.AllianceBuildingType, Resp.AllianceBuildingData> m_buildingsData = [];
    ILookup<Shr.AllianceBuildingType, Resp.AllianceBuildingLevelData> m_buildingsLevelData =
        Array.Empty<Resp.AllianceBuildingLevelData>().ToLookup(level => level.buildingType);

    public void Initialize(List<Resp.AllianceBuildingData> buildings, List<Resp.AllianceBuildingLevelData> levels)
    {
        m_buildingsData = buildings.DistinctBy(building => building.type).ToDictionary(building => building.type);
        m_buildingsLevelData = levels.ToLookup(level => level.buildingType);
    }

    public Resp.AllianceBuildingData? GetBuildingData(AllianceBuildingType type) => m_buildingsData.GetValueOrDefault((Shr.AllianceBuildingType)type);
    public int GetBuildingLevelCount(AllianceBuildingType type) => m_buildingsLevelData[(Shr.AllianceBuildingType)type].Count();
}
