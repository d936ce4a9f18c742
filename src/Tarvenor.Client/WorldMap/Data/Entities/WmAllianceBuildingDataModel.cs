/*
 * Supplies the alliance building records of an answer to the inherited merge and marks each
 * building as allied or not. Buildings cover several tiles, so both the lookup and the rectangle
 * test work on the footprint instead of on a single tile.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Players;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>The alliance buildings around the camera.</summary>
public sealed class WmAllianceBuildingDataModel : WmAbstractAreaOfInterestModel<MapDataAllianceBuilding, Resp.MapAllianceBuilding>
{
    [Inject] public WmAllianceBuildingAddedSignal AllianceBuildingAddedSignal { get; set; }
    [Inject] public WmAllianceBuildingUpdatedSignal AllianceBuildingUpdatedSignal { get; set; }
    [Inject] public WmAllianceBuildingRemovedSignal AllianceBuildingRemovedSignal { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    /// <summary>
    /// Any tile of the footprint finds the building, since the base class looks up the secondary
    /// tiles before the primary one.
    /// </summary>
    public MapDataAllianceBuilding? GetAllianceBuilding(int x, int y) => GetPointOfInterest(x, y);
    public MapDataAllianceBuilding? GetAllianceBuilding(IntVector2 position) => GetPointOfInterest(position);

    public bool IsAllied(MapDataAllianceBuilding? building) => building != null && PlayerDataProvider.IsAllied(building.AllianceId);

    public override void Initialize(MapDataAllianceBuilding entity, Resp.MapAllianceBuilding message)
    {
        entity.Initialize(message, new(AllianceBuildingAddedSignal, AllianceBuildingUpdatedSignal, AllianceBuildingRemovedSignal));
        // Must follow the entity's Initialize, which provides the alliance id. The object comes
        // from a pool, so the flag has to be set for each record or it could keep the value of an
        // earlier building.
        entity.IsAllied = IsAllied(entity);
    }

    public override bool DoesObjectIntersect(WmRect rect, Resp.MapAllianceBuilding message) =>
        DoesFootprintIntersect(rect, message.lowerLeftCoordinate, message.upperRightCoordinate);

    protected override List<Resp.MapAllianceBuilding> GetRecords(Resp.Viewport viewport) => viewport.allianceBuildings;
}
