namespace Tarvenor.Model.AllianceBuildings;

/// <summary>A kind of alliance building, and the one on the map if there is one.</summary>
public sealed record AllianceBuildingFullData(AllianceBuildingData StaticData, AllianceBuildingLevelData LevelData, AllianceBuildingInfo? Info)
{
    public AllianceBuildingType Type => StaticData.Type;
    /// <summary>-1 if none is built.</summary>
    public long BuildingId => Info?.BuildingId ?? -1;
    public bool HasBuildingInstance => Info != null;
}
