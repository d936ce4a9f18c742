using static Tarvenor.Rules.WorldTerrain;

namespace Tarvenor.Rules;

/// The size of the world, with the terrain and level of each sector.
public static class WorldLayout
{
    /// Sectors along each side of the world.
    public const int Sectors = 5;
    public const int SectorSideLog2 = 7, SectorSide = 1 << SectorSideLog2;
    /// Tiles along each side of the world.
    public const int Side = Sectors * SectorSide;
    /// The width of the river at each edge of a sector, in tiles. It allows the client to render every sector independently.
    public const int RiverMargin = 2;
    /// The radius around the centre of the world that is kept flat and free for the throne, in tiles.
    public const int ThroneClearing = 14;

    /// The first row is the northernmost. New players start in sectors of level 1.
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

    /// Returns the distance of a column or row from the nearer edge of its sector, which is 0 for the outermost one.
    public static int FromSectorEdge(int coordinate) => Math.Min(coordinate % SectorSide, SectorSide - 1 - coordinate % SectorSide);

    public static bool IsRiverMargin(int x, int y) => FromSectorEdge(x) < RiverMargin || FromSectorEdge(y) < RiverMargin;
}
