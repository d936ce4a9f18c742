using Tarvenor.Rules;

namespace Tarvenor.Server.Services.Maps;

/// <summary>One of the world's sectors, numbered row by row from the south-west.</summary>
readonly record struct MapSector(int Index)
{
    public static IReadOnlyList<MapSector> All { get; } = [.. Enumerable.Range(0, WorldLayout.Sectors * WorldLayout.Sectors).Select(i => new MapSector(i))];

    public int X => Index % WorldLayout.Sectors;
    public int Y => Index / WorldLayout.Sectors;
    public int Level => WorldLayout.LevelOf(X, Y);
    public WorldTerrain Terrain => WorldLayout.TerrainOf(X, Y);
    public TileArea Area => new Tile(X * WorldLayout.SectorSide, Y * WorldLayout.SectorSide).Square(WorldLayout.SectorSide);

    /// <summary>The owner id of the sector's rows. It is negative, so that it never equals a player's id.</summary>
    public long Owner => -1 - Index;

    /// <summary>The tile must be inside the world.</summary>
    public static MapSector Of(Tile tile) => new(tile.X / WorldLayout.SectorSide + tile.Y / WorldLayout.SectorSide * WorldLayout.Sectors);

    /// <summary>The distance in sectors, which is 1 for all eight neighbours.</summary>
    public int DistanceTo(MapSector other) => Math.Max(Math.Abs(X - other.X), Math.Abs(Y - other.Y));

    public static IEnumerable<MapSector> Under(TileArea area) => All.Where(sector => sector.Area.Intersects(area));
}
