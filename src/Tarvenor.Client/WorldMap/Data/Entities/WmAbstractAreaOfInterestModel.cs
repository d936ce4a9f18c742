using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>A model of entities that are found from any tile of their footprint.</summary>
public abstract class WmAbstractAreaOfInterestModel<TMapData, TResponseObject> : WmAbstractPointOfInterestModel<TMapData, TResponseObject>
    where TMapData : AbstractWmAreaOfInterest, new()
{
    readonly Dictionary<uint, TMapData> m_secondaryLookup = [];

    public override TMapData? GetPointOfInterest(int x, int y) =>
        m_secondaryLookup.GetValueOrDefault(WmUtils.GetLookupKey(x, y)) ?? base.GetPointOfInterest(x, y);

    /// <summary>The last column and row of the footprint do not count: an entity that reaches into the rectangle with those alone is not taken.</summary>
    protected static bool DoesFootprintIntersect(WmRect rect, Shr.Coordinates? lowerLeft, Shr.Coordinates? upperRight) =>
        WmUtils.ToArea(lowerLeft, upperRight).CreateShrinkedInstance(1, 1).Intersects(rect);

    protected override void AddSecondaryLookups(TMapData entity)
    {
        foreach (uint key in GetSecondaryKeys(entity.Area)) m_secondaryLookup[key] = entity;
    }

    protected override void RemoveSecondaryLookups(TMapData entity)
    {
        foreach (uint key in GetSecondaryKeys(entity.Area))
        {
            if (m_secondaryLookup.GetValueOrDefault(key) == entity) m_secondaryLookup.Remove(key);
        }
    }

    /// <summary>Every tile but the lower-left one, which is the primary key.</summary>
    static IEnumerable<uint> GetSecondaryKeys(WmRect area)
    {
        for (int i = 1; i < area.Width * area.Height; i++) yield return WmUtils.GetLookupKey(area.X + i % area.Width, area.Y + i / area.Width);
    }
}
