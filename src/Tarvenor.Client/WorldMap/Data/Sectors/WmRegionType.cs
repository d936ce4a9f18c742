namespace Tarvenor.WorldMap.Data;

/// The kind of land of a tile. The numbers are stored in sector files.
public enum WmRegionType { Desert, Vulcano, Greenland, Jungle, Snow, Worldwonder, Count }
