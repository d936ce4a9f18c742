/*
 * Keeps the throne-wars locations near the camera and finds one by a tile. The base class drives
 * it: it takes the records out of a viewport message, tests whether they touch a rectangle and
 * fills the entities through the overrides below.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>The throne-wars locations around the camera.</summary>
public sealed class WmThroneWarsLocationDataModel : WmAbstractAreaOfInterestModel<MapDataThroneWarsLocation, Resp.MapThroneWarsLocation>
{
    [Inject] public WmThroneWarsLocationAddedSignal ThroneWarsLocationAddedSignal { get; set; }
    [Inject] public WmThroneWarsLocationUpdatedSignal ThroneWarsLocationUpdatedSignal { get; set; }
    [Inject] public WmThroneWarsLocationRemovedSignal ThroneWarsLocationRemovedSignal { get; set; }

    public MapDataThroneWarsLocation? GetThroneWarsLocation(int x, int y) => GetPointOfInterest(x, y);
    public MapDataThroneWarsLocation? GetThroneWarsLocation(IntVector2 position) => GetPointOfInterest(position);

    /// <summary>
    /// The three signals travel with the message, so the entity itself holds no injected reference
    /// to them.
    /// </summary>
    public override void Initialize(MapDataThroneWarsLocation entity, Resp.MapThroneWarsLocation message) =>
        entity.Initialize(message, new(ThroneWarsLocationAddedSignal, ThroneWarsLocationUpdatedSignal, ThroneWarsLocationRemovedSignal));

    /// <summary>
    /// Only the location's own footprint counts here. Its battleground is a separate rectangle,
    /// which WmThroneWarsLocationRegionsModel turns into regions.
    /// </summary>
    public override bool DoesObjectIntersect(WmRect rect, Resp.MapThroneWarsLocation message) =>
        DoesFootprintIntersect(rect, message.locationLowerLeftCoordinate, message.locationUpperRightCoordinate);

    protected override List<Resp.MapThroneWarsLocation> GetRecords(Resp.Viewport viewport) => viewport.throneWarsLocations;
}
