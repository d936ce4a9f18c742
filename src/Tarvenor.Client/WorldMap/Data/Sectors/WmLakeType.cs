namespace Tarvenor.WorldMap.Data;

/// <summary>What fills the low part of a tile. The numbers are stored in sector files.</summary>
public enum WmLakeType { Invalid = -1, Lava, Water, Space, Count, None = 7 }
