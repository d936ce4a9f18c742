/*
 * Gives map entities a size in tiles, so that hit tests and area queries work on a rectangle
 * instead of the single tile of the base class.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>A server entity that covers a rectangle of tiles. Its position is the lower-left tile.</summary>
public abstract class AbstractWmAreaOfInterest : AbstractWmPointOfInterest, IServerAreaEntityOfInterest<uint>
{
    public IntVector2 Dimension { get; set; } = new(1, 1);
    public WmRect Area => new(Position.x, Position.y, Dimension.x, Dimension.y);

    public override IntVector2 GetDimension() => Dimension;
    public override bool IsOccupyingCell(int x, int y) => Area.Intersects(x, y);
    public virtual bool ShouldRender() => true;

    protected void SetFootprint(Shr.Coordinates? lowerLeft, Shr.Coordinates? upperRight)
    {
        Position = WmUtils.ToTile(lowerLeft);
        // Both corners belong to the footprint, hence the extra tile: (4, 7) and (5, 8) give 2 by
        // 2, equal corners 1 by 1. Position has to be set first.
        Dimension = WmUtils.ToTile(upperRight) - Position + new IntVector2(1, 1);
    }
}
