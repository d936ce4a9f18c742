namespace Tarvenor.Model.AllianceBuildings;

/// A kind of alliance building, and the one on the map if there is one.
public sealed record AllianceBuildingFullData(AllianceBuildingData StaticData, AllianceBuildingLevelData LevelData, AllianceBuildingInfo? Info)
{
    public AllianceBuildingType Type => StaticData.Type;
    /// -1 if none is built.
    public long BuildingId => Info?.BuildingId ?? -1;
    public bool HasBuildingInstance => Info != null;
}
