/*
 * Turns the generated relief and vegetation into data for the client and the server. ServerTiles
 * and Grid take blocked points from the same Vegetation object, so both sides agree on them.
 * Mapping lists all sectors under the names from NameOf, and Sector uses the same names for the
 * four files of one sector. The methods return their results and leave writing to the caller.
 */
using Tarvenor.Net.Serialization;
using Tarvenor.Rules;
using Tarvenor.WorldMap.Data;
using static Tarvenor.WorldMap.Data.CompressedMapData;

namespace Tarvenor.Content.Maps;

/// <summary>Writes the generated world in the formats of the client and the server.</summary>
sealed class WorldFiles
{
    public const int SectorCount = WorldLayout.Sectors * WorldLayout.Sectors;

    const int Side = WorldLayout.SectorSide, EnvironmentRadius = 32;

    readonly Relief _relief = new();
    readonly Vegetation _vegetation;

    /// <summary>
    /// Field initialisers run before the constructor body, so the relief is complete when the
    /// vegetation is derived from it.
    /// </summary>
    public WorldFiles() => _vegetation = new(_relief);

    /// <summary>
    /// The index maps each sector number to itself, so the file name of sector n must stay at
    /// position n of the list.
    /// </summary>
    public static byte[] Mapping() => new Shr.MapSectors
    {
        version = WmSerializer.MAP_SECTORS_VERSION,
        dimension = WorldLayout.Sectors,
        sectorDimension = WorldLayout.SectorSideLog2,
        environmentRadius = EnvironmentRadius,
        index = [.. Enumerable.Range(0, SectorCount)],
        sector = [.. Enumerable.Range(0, SectorCount).Select(sector => NameOf(sector) + WmStaticSectorData.DEFAULT_EXTENSION)],
    }.ToBytes();

    public WorldTiles ServerTiles() => WorldTiles.From((x, y) => (_relief[x, y], _vegetation.IsBlocked(x, y), _relief.TileAt(x, y).Type != WmTileType.Ground));

    public byte[] Overview() => OverviewPicture.Paint(_relief, _vegetation);

    public (string File, AssetType Type, byte[] Bytes)[] Sector(int sector)
    {
        // Sectors are numbered row by row from the lowest y. With 10 sectors in a row, sector 23
        // would start at x = 3 * Side and y = 2 * Side.
        int left = sector % WorldLayout.Sectors * Side, bottom = sector / WorldLayout.Sectors * Side;
        string name = NameOf(sector), splat = name + "_splat.png", depth = name + "_depth.png";
        // The lower left point decides the land of the whole sector. Grid takes the region from
        // the same point, so the header and the tiles match.
        var land = Land.At(left, bottom);
        var pictures = new SectorPictures(_relief, _vegetation, left, bottom);
        var header = new WmStaticSectorDataHeader(land.Environment, land.Region == WmRegionType.Worldwonder);
        return
        [
            (name + WmStaticSectorData.DEFAULT_EXTENSION, AssetType.Text, Checked(new WmStaticSectorData(Grid(left, bottom), splat, depth))),
            (WmStaticSectorData.GetHeaderFilename(name), AssetType.Text, Checked(header)),
            (splat, AssetType.Texture, pictures.Splat()),
            (depth, AssetType.Texture, pictures.Depth()),
        ];
    }

    static string NameOf(int sector) => $"sector_{sector:00}";

    /// <summary>Decodes the result with the client's reader, so that the build fails for a file that the game could not load.</summary>
    static byte[] Checked<T>(T data) where T : ITvSerializable, new()
    {
        byte[] bytes = SerializerWriter.ToBytes(data);
        // Only an exception matters here: the decoded object is dropped, and its values are not
        // compared with the data.
        new T().Serialize(new SerializerReader(new MemoryStream(bytes)), WmSerializer.MAP_DATA_VERSION);
        return bytes;
    }

    WmGridData Grid(int left, int bottom)
    {
        var region = Land.At(left, bottom).Region;
        List<uint> tiles = [];
        List<ulong> doodads = [];
        // The tiles carry no coordinates, so their order gives the position: row by row, with x
        // changing fastest.
        for (int y = bottom; y < bottom + Side; y++)
            for (int x = left; x < left + Side; x++)
            {
                var (_, type, uphill) = _relief.TileAt(x, y);
                var rotation = WmRotation.GetRotationType(new(uphill.X, 0, uphill.Y));
                tiles.Add(new TileData((byte)_relief[x, y], rotation, region, type, WmLakeType.None, _vegetation.IsBlocked(x, y)).Pack());
                // The tile is added before this check, because a point without a doodad still
                // needs its place in the list.
                if (_vegetation[x, y] is not { } kind) continue;
                // Doodads are listed only where they exist, so each stores its position, counted
                // from the corner of the sector.
                doodads.Add(new DoodadData((ushort)(x - left), (ushort)(y - bottom), (byte)kind, Scale: Roll(x, y, 1, DoodadData.MAX_SCALE),
                    Roll(x, y, 2, DoodadData.MAX_OFFSET), Roll(x, y, 3, DoodadData.MAX_OFFSET), Roll(x, y, 4, DoodadData.MAX_ROTATION)).Pack());
            }
        return new(Side, Side, tiles, doodads);
    }

    /// <summary>
    /// The salt shifts x, so that scale, offsets and rotation of one doodad come from different
    /// samples. The cast drops the fraction: noise of 0.5 with a limit of 15 gives 7.
    /// </summary>
    static ushort Roll(int x, int y, int salt, int limit) => (ushort)(Noise.Of(x + salt * 1000, y) * limit);
}
