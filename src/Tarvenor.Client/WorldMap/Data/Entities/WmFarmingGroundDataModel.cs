/*
 * Supplies the farming ground records of an answer to the inherited merge and marks each ground by
 * the alliance of its occupier.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>The farming grounds around the camera.</summary>
public sealed class WmFarmingGroundDataModel : WmAbstractPointOfInterestModel<MapDataFarmingGround, Resp.MapFarmingGround>
{
    [Inject] public WmFarmingGroundAddedSignal FarmingGroundAddedSignal { get; set; }
    [Inject] public WmFarmingGroundUpdatedSignal FarmingGroundUpdatedSignal { get; set; }
    [Inject] public WmFarmingGroundRemovedSignal FarmingGroundRemovedSignal { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public MapDataFarmingGround? GetFarmingGround(int x, int y) => GetPointOfInterest(x, y);

    public override void Initialize(MapDataFarmingGround entity, Resp.MapFarmingGround message)
    {
        entity.Initialize(message, new(FarmingGroundAddedSignal, FarmingGroundUpdatedSignal, FarmingGroundRemovedSignal));
        // Must follow the entity's Initialize, which provides the occupier's alliance. It is set
        // for each record because a pooled object may still carry the flag of another ground.
        entity.IsAllied = PlayerDataProvider.IsAllied(entity.OccupierAllianceId);
    }

    /// <summary>
    /// The ground is tested by its one tile, and a record outside the rectangle is not merged.
    /// </summary>
    public override bool DoesObjectIntersect(WmRect rect, Resp.MapFarmingGround message) => rect.Intersects(WmUtils.ToTile(message.coordinates));

    protected override List<Resp.MapFarmingGround> GetRecords(Resp.Viewport viewport) => viewport.farmingGrounds;
}
