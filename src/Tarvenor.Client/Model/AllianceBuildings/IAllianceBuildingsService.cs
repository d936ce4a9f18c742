using Tarvenor.Net;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Requests about the buildings of alliances on the map.</summary>
public interface IAllianceBuildingsService : IService
{
    /// <param name="area">From the lower left tile to the upper right one, so its size is one less than the building's.</param>
    Promise PlaceBuilding(AllianceBuildingType type, WmRect area);
    Promise DemolishBuilding(long allianceBuildingId);
    Promise GetAllBuildings();
    Promise GetBuildingInfo(long allianceBuildingId);
    Promise GetMarches(long allianceBuildingId);
    Promise RecallMarches(long allianceBuildingId, List<long> marchIds);
    Promise RecallAllMarches(long allianceBuildingId);
}
