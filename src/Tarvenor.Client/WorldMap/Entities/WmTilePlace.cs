using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The tile on which a renderable stands: its local coordinates, and the grid and global offset of its sector.</summary>
public readonly record struct WmTilePlace(int X, int Y, IGridDataReader GridData, IntVector2 SectorOffset)
{
    public IntVector2 Global => new(X + SectorOffset.x, Y + SectorOffset.y);
    public WmRegionType Region => GridData.GetRegionType(X, Y);
}
