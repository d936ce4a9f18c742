using static Tarvenor.Rules.WorldTerrain;

namespace Tarvenor.Rules;

/// The size of the world, and the kind of land and difficulty of each sector.
public static class WorldLayout
{
    /// Sectors along each side of the world.
    public const int Sectors = 5;
    public const int SectorSideLog2 = 7, SectorSide = 1 << SectorSideLog2;
    /// Tiles along each side of the world.
    public const int Side = Sectors * SectorSide;
    /// So many rows and columns at each edge of a sector are river, which lets the client draw every sector by itself.
    public const int RiverMargin = 2;
    /// Tiles around the centre of the world that are level and free, for the throne.
    public const int ThroneClearing = 14;

    /// As on a map: north is at the top. New players start in level 1.
    static readonly (WorldTerrain Terrain, int Level)[,] s_sectors =
    {
        { (Ice, 2), (Ice, 1), (Green, 1), (Jungle, 1), (Jungle, 2) },
        { (Ice, 1), (Ice, 3), (Green, 3), (Jungle, 3), (Jungle, 1) },
        { (Desert, 1), (Desert, 3), (Wonder, 5), (Lava, 4), (Lava, 2) },
        { (Desert, 1), (Desert, 3), (Green, 3), (Lava, 4), (Lava, 2) },
        { (Desert, 2), (Desert, 1), (Green, 1), (Green, 1), (Lava, 2) },
    };

    /// Row 0 is the southernmost.
    public static WorldTerrain TerrainOf(int sectorX, int sectorY) => s_sectors[Sectors - 1 - sectorY, sectorX].Terrain;
    public static int LevelOf(int sectorX, int sectorY) => s_sectors[Sectors - 1 - sectorY, sectorX].Level;

    /// The distance of a column or row from the nearer edge of its sector, 0 for the outermost.
    public static int FromSectorEdge(int coordinate) => Math.Min(coordinate % SectorSide, SectorSide - 1 - coordinate % SectorSide);

    public static bool IsRiverMargin(int x, int y) => FromSectorEdge(x) < RiverMargin || FromSectorEdge(y) < RiverMargin;
}
