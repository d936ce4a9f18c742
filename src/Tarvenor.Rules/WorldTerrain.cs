namespace Tarvenor.Rules;

/// <summary>The six kinds of terrain, with the values of the message enum `TerrainType`.</summary>
public enum WorldTerrain { Jungle = 1, Green, Desert, Ice, Lava, Wonder }
