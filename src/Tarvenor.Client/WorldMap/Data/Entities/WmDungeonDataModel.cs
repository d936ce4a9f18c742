/*
 * Supplies the dungeon records of an answer to the inherited merge, which adds, updates and
 * removes the entities and serves the lookups by tile.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>The dungeons around the camera.</summary>
public sealed class WmDungeonDataModel : WmAbstractPointOfInterestModel<MapDataDungeon, Resp.MapDungeon>
{
    [Inject] public WmDungeonAddedSignal DungeonAddedSignal { get; set; }
    [Inject] public WmDungeonUpdatedSignal DungeonUpdatedSignal { get; set; }
    [Inject] public WmDungeonRemovedSignal DungeonRemovedSignal { get; set; }

    public MapDataDungeon? GetDungeon(int x, int y) => GetPointOfInterest(x, y);
    public MapDataDungeon? GetDungeon(IntVector2 position) => GetPointOfInterest(position);

    /// <summary>
    /// The added and removed signals fit the same parameter type, so swapping them would compile
    /// and announce new dungeons as removed.
    /// </summary>
    public override void Initialize(MapDataDungeon entity, Resp.MapDungeon message) =>
        entity.Initialize(message, new(DungeonAddedSignal, DungeonUpdatedSignal, DungeonRemovedSignal));

    /// <summary>
    /// Works on the raw record, so a dungeon outside the rectangle takes no object from the pool.
    /// </summary>
    public override bool DoesObjectIntersect(WmRect rect, Resp.MapDungeon message) => rect.Intersects(WmUtils.ToTile(message.coordinates));

    protected override List<Resp.MapDungeon> GetRecords(Resp.Viewport viewport) => viewport.dungeons;
}
