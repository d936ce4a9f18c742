namespace Tarvenor.WorldMap.Data;

/// <summary>The shape of a terrain tile: flat, or with one, three or two raised corners. The numbers are stored in sector files.</summary>
public enum WmTileType { Invalid = -1, Ground, Corner, NegativeCorner, Edge, GroundWithLake, Count }
