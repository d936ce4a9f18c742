namespace Tarvenor.Rules;

/// The six kinds of terrain, with the values of the message enum `TerrainType`.
public enum WorldTerrain { Jungle = 1, Green, Desert, Ice, Lava, Wonder }
