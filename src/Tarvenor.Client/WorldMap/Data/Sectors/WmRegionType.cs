namespace Tarvenor.WorldMap.Data;

/// <summary>The kind of land of a tile. The numbers are stored in sector files.</summary>
public enum WmRegionType { Desert, Vulcano, Greenland, Jungle, Snow, Worldwonder, Count }
