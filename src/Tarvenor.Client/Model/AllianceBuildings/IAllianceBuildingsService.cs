namespace Tarvenor.Model.AllianceBuildings;

/// Buildings of alliances on the map.
public interface IAllianceBuildingsService
{
    Promise GetAllBuildings();
    Promise GetBuildingInfo(long allianceBuildingId);
}
