namespace Tarvenor.Rules;

/// The six kinds of land, numbered as the wire's TerrainType.
public enum WorldTerrain { Jungle = 1, Green, Desert, Ice, Lava, Wonder }
