/*
 * Turns the alliance building records of the server into regions that can be looked up by tile.
 * Each update stores the buildings in the base class, rebuilds its flat list of regions and then
 * signals the change.
 */
using Tarvenor.Model;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>The territories of the alliance buildings around the camera.</summary>
public sealed class WmAllianceRegionsModel : BaseWmRegionsModel
{
    [Inject] public WmAllianceRegionsChangedSignal AllianceRegionsChangedSignal { get; set; }

    public override RegionType GetTerritoryType() => RegionType.Alliance;

    public void SetAllianceBuildings(List<Resp.MapAllianceBuilding> buildings, bool clear)
    {
        if (clear) ClearBuildings();
        // A building without an alliance gets owner -1, because 0 and 1 mark throne-wars grounds.
        Records.Apply(this, buildings, building => SetBuilding(building.id, building.allianceInfo?.id ?? -1, GetTerritories(building)));
        RecalculateAllianceRegions();
    }

    /// <summary>
    /// Needed after BuildModeDummy changes too, since its regions enter the list only here.
    /// </summary>
    public void RecalculateAllianceRegions()
    {
        RecalculateRegions();
        AllianceRegionsChangedSignal.Dispatch();
    }

    /// <summary>
    /// A demolished building is still stored, but with no regions, which replaces its earlier
    /// claim.
    /// </summary>
    static IEnumerable<(WmRect, long)> GetTerritories(Resp.MapAllianceBuilding building) =>
        building.state == Shr.AllianceBuildingState.AllianceBuildingState_DEMOLISHED
            ? []
            : building.territories.Select(territory => (WmUtils.ToArea(territory.lowerLeftCoordinate, territory.upperRightCoordinate), territory.order));
}
