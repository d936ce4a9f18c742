namespace Tarvenor.WorldMap.Data;

/// What fills the low part of a tile. The numbers are stored in sector files.
public enum WmLakeType { Invalid = -1, Lava, Water, Space, Count, None = 7 }
