using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Something that covers several tiles of the world map. Its position is the lowest of them.
public abstract class AbstractWmAreaOfInterest : AbstractWmPointOfInterest
{
    public IntVector2 Dimension { get; set; } = new(1, 1);

    public override bool IsOccupyingCell(int x, int y) => x >= Position.x && y >= Position.y && x < Position.x + Dimension.x && y < Position.y + Dimension.y;
}
