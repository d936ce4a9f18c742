namespace Tarvenor.WorldMap.Data;

/// The shape of a terrain tile: flat, or with one, three or two raised corners. The numbers are stored in sector files.
public enum WmTileType { Invalid = -1, Ground, Corner, NegativeCorner, Edge, GroundWithLake, Count }
