using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Something that stands on a tile of the world map.
public abstract class AbstractWmPointOfInterest
{
    public long Id { get; set; }
    public IntVector2 Position { get; set; }

    public virtual bool IsOccupyingCell(int x, int y) => Position.Equals(x, y);
}
