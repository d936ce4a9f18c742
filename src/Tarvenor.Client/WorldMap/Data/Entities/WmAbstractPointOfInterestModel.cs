/*
 * Feeds the tile entities of one kind from a viewport answer and finds them by tile. Reset and
 * Refresh both go through IterateObjects, which takes the list from GetRecords and drops the
 * records that fail DoesObjectIntersect; the inherited methods then add or merge the rest. The
 * other tile lookups end in the virtual GetPointOfInterest, so a subclass that overrides it
 * changes them too.
 */
using Tarvenor.Core;
using Tarvenor.Model;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>A model of entities that are keyed by their tile.</summary>
public abstract class WmAbstractPointOfInterestModel<TMapData, TResponseObject>
    : WmServerEntityOfInterestModel<TMapData, TResponseObject, uint>, IWmTileEntityModel
    where TMapData : AbstractWmPointOfInterest, new()
{
    public delegate bool PointOfInterestFilter(TMapData entity);
    /// <summary>
    /// Receives the squared distance, so a weight must be squared as well: level 3 at 2 tiles gives
    /// 4 * 9 = 36 and loses to level 1 at 5 tiles with 25.
    /// </summary>
    public delegate float PointOfInterestDistanceModifier(TMapData entity, float squaredDistance);

    public virtual TMapData? GetPointOfInterest(int x, int y) => GetData(WmUtils.GetLookupKey(x, y));
    public TMapData? GetPointOfInterest(IntVector2 position) => GetPointOfInterest(position.x, position.y);
    public bool HasPointOfInterest(int x, int y) => GetPointOfInterest(x, y) != null;
    public bool HasPointOfInterest(IntVector2 position) => GetPointOfInterest(position) != null;
    public AbstractWmPointOfInterest? GetEntity(int x, int y) => GetPointOfInterest(x, y);

    public abstract bool DoesObjectIntersect(WmRect rect, TResponseObject message);

    /// <summary>
    /// Adds without starting a generation, so entities that the answer leaves out stay in the
    /// model.
    /// </summary>
    public void Reset(WmRect rect, Resp.Viewport viewport) => IterateObjects(rect, viewport, message => ForceAddElement(message, addToQuadTree: true));

    public void Refresh(WmRect rect, Resp.Viewport viewport, bool increaseUpdateIndex)
    {
        // The generation must start before the merge, or EndUpdate would take entities of the last
        // round for current ones. Held entities whose records fail the rectangle test are reported
        // as removed too.
        if (increaseUpdateIndex) BeginUpdate();
        IterateObjects(rect, viewport, message => AddElementIfNotExistsUpdateOtherwise(message));
        if (increaseUpdateIndex) EndUpdate();
    }

    /// <summary>The accepted entity with the smallest squared distance to the tile, after the modifier has weighted it.</summary>
    public TMapData? GetClosestPointOfInterest(int x, int y, PointOfInterestFilter? filter = null, PointOfInterestDistanceModifier? distanceModifier = null)
    {
        TMapData? closest = null;
        float smallest = float.MaxValue;
        foreach (var (_, entity) in m_lookup.Values)
        {
            float distance = IntVector2.SqrDistance(entity.Position, new(x, y));
            if (distanceModifier != null) distance = distanceModifier(entity, distance);
            // On a tie the entity found first stays. A missing filter yields null, which is not
            // false, so nothing is rejected.
            if (distance >= smallest || filter?.Invoke(entity) == false) continue;
            closest = entity;
            smallest = distance;
        }
        return closest;
    }

    /// <summary>The answer's list of this kind.</summary>
    protected abstract List<TResponseObject> GetRecords(Resp.Viewport viewport);

    void IterateObjects(WmRect rect, Resp.Viewport viewport, Action<TResponseObject> action) => Records.Apply(this, GetRecords(viewport), message =>
    {
        if (DoesObjectIntersect(rect, message)) action(message);
    });
}
