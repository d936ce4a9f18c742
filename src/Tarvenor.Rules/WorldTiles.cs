using System.Buffers.Binary;

namespace Tarvenor.Rules;

/// <summary>The terrain data of the server. The content tool generates the file from the same source as the client's sectors. It contains
/// width and height as 32-bit integers, then one byte per tile, row by row from the south.</summary>
public sealed class WorldTiles
{
    public const string FileName = "worldmap_tiles.bin";

    const int HeaderLength = 8, Side = WorldLayout.Side, HeightMask = 0b11, BlockedBit = 1 << 2, SlopeBit = 1 << 3, TerrainShift = 4, TerrainMask = 0b111;

    readonly byte[] _tiles;

    WorldTiles(byte[] tiles) => _tiles = tiles;

    /// <summary>Throws an `InvalidDataException` with the file's name if it is missing, truncated or made for another world.</summary>
    public static WorldTiles Load(string contentFolder)
    {
        string path = Path.Combine(contentFolder, FileName);
        try
        {
            return Read(File.ReadAllBytes(path));
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            throw new InvalidDataException($"The map file {path} cannot be read: {e.Message}", e);
        }
    }

    public static WorldTiles Read(ReadOnlySpan<byte> file)
    {
        if (file.Length != HeaderLength + Side * Side) throw new InvalidDataException($"it has {file.Length} bytes instead of {HeaderLength + Side * Side}");
        if (BinaryPrimitives.ReadInt32LittleEndian(file) != Side || BinaryPrimitives.ReadInt32LittleEndian(file[4..]) != Side)
            throw new InvalidDataException($"it is not a map of {Side} × {Side} tiles");
        var tiles = new WorldTiles(file[HeaderLength..].ToArray());
        for (int y = 0; y < Side; y++)
            for (int x = 0; x < Side; x++)
                if (tiles.TerrainAt(x, y) != TerrainByLayout(x, y)) throw new InvalidDataException($"tile ({x}, {y}) has the wrong kind of land");
        return tiles;
    }

    /// <summary>Returns flat, empty land with rivers at the sectors' edges, for tests without a map file.</summary>
    public static WorldTiles Plain() => From((x, y) => (WorldLayout.IsRiverMargin(x, y) ? 0 : 1, IsBlocked: false, IsSlope: false));

    public static WorldTiles From(Func<int, int, (int Height, bool IsBlocked, bool IsSlope)> tileAt)
    {
        var tiles = new byte[Side * Side];
        for (int i = 0; i < tiles.Length; i++)
        {
            int x = i % Side, y = i / Side;
            var (height, isBlocked, isSlope) = tileAt(x, y);
            tiles[i] = (byte)(height | (isBlocked ? BlockedBit : 0) | (isSlope ? SlopeBit : 0) | (int)TerrainByLayout(x, y) << TerrainShift);
        }
        return new(tiles);
    }

    public static bool Contains(int x, int y) => (uint)x < Side && (uint)y < Side;

    /// <summary>Returns 0 for river, 1 for land and 2 for plateau.</summary>
    public int HeightAt(int x, int y) => At(x, y) & HeightMask;
    public WorldTerrain TerrainAt(int x, int y) => (WorldTerrain)(At(x, y) >> TerrainShift & TerrainMask);

    /// <summary>Returns true if a city, a monster or another object can be placed on the tile. Returns false outside the world.</summary>
    public bool IsFree(int x, int y) => HeightAt(x, y) != 0 && (At(x, y) & (BlockedBit | SlopeBit)) == 0 && !WorldLayout.IsRiverMargin(x, y);

    public byte[] ToBytes()
    {
        var file = new byte[HeaderLength + _tiles.Length];
        BinaryPrimitives.WriteInt32LittleEndian(file, Side);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(4), Side);
        _tiles.CopyTo(file, HeaderLength);
        return file;
    }

    static WorldTerrain TerrainByLayout(int x, int y) => WorldLayout.TerrainOf(x / WorldLayout.SectorSide, y / WorldLayout.SectorSide);

    int At(int x, int y) => Contains(x, y) ? _tiles[y * Side + x] : 0;
}
