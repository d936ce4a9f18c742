using static Tarvenor.Rules.WorldTerrain;

namespace Tarvenor.Rules;

/// <summary>The size of the world, with the terrain and level of each sector.</summary>
public static class WorldLayout
{
    /// <summary>Sectors along each side of the world.</summary>
    public const int Sectors = 5;
    public const int SectorSideLog2 = 7, SectorSide = 1 << SectorSideLog2;
    /// <summary>Tiles along each side of the world.</summary>
    public const int Side = Sectors * SectorSide;
    /// <summary>The width of the river at each edge of a sector, in tiles. It allows the client to render every sector independently.</summary>
    public const int RiverMargin = 2;
    /// <summary>The radius around the centre of the world that is kept flat and free for the throne, in tiles.</summary>
    public const int ThroneClearing = 14;

    /// <summary>The first row is the northernmost. New players start in sectors of level 1.</summary>
    static readonly (WorldTerrain Terrain, int Level)[,] s_sectors =
    {
        { (Ice, 2), (Ice, 1), (Green, 1), (Jungle, 1), (Jungle, 2) },
        { (Ice, 1), (Ice, 3), (Green, 3), (Jungle, 3), (Jungle, 1) },
        { (Desert, 1), (Desert, 3), (Wonder, 5), (Lava, 4), (Lava, 2) },
        { (Desert, 1), (Desert, 3), (Green, 3), (Lava, 4), (Lava, 2) },
        { (Desert, 2), (Desert, 1), (Green, 1), (Green, 1), (Lava, 2) },
    };

    /// <summary>Row 0 is the southernmost.</summary>
    public static WorldTerrain TerrainOf(int sectorX, int sectorY) => s_sectors[Sectors - 1 - sectorY, sectorX].Terrain;
    public static int LevelOf(int sectorX, int sectorY) => s_sectors[Sectors - 1 - sectorY, sectorX].Level;

    /// <summary>Returns the distance of a column or row from the nearer edge of its sector, which is 0 for the outermost one.</summary>
    public static int FromSectorEdge(int coordinate) => Math.Min(coordinate % SectorSide, SectorSide - 1 - coordinate % SectorSide);

    public static bool IsRiverMargin(int x, int y) => FromSectorEdge(x) < RiverMargin || FromSectorEdge(y) < RiverMargin;
}
