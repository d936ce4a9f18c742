/*
 * Feeds the readers of the map's binary data with short byte sequences and compares the results
 * with values worked out by hand. Files are written as hex text, turned into bytes by Bytes and
 * parsed by Read. Damaged files are derived from one sound sector by cutting or replacing bytes,
 * and they have to end in an exception instead of a half-filled object.
 */
using Tarvenor.Net.Serialization;
using Tarvenor.WorldMap.Data;
using static Tarvenor.WorldMap.Data.CompressedMapData;

namespace Tarvenor.Client.Tests.WorldMap.Data;

/// <summary>Tests the file formats of the map, including damaged files.</summary>
public sealed class SectorFileTests
{
    /// <summary>Contains the version, two texture names and a grid of 2 × 1 empty tiles without doodads.</summary>
    const string SECTOR = "0100 03612F62 0163 02000000 01000000 02000000 81000700 81000700 00000000";

    [Fact]
    public void Values_are_little_endian_and_lists_begin_with_their_count()
    {
        using var stream = new MemoryStream();
        var writer = new SerializerWriter(stream);
        List<ulong>? numbers = [1, 2];
        writer.SerializeUShort(258);
        writer.SerializeString("abc");
        writer.SerializeChar(['é']);
        writer.SerializeColor(new(1, 0.5f, 0));
        writer.SerializeULong(ref numbers);
        // 258 is 0x0102 and is stored as 02 01. The string has a one-byte length, whereas the
        // lists have a four-byte count; é counts as one character but takes two bytes in UTF-8.
        // The colour ends with an alpha of 1.
        Assert.Equal(Bytes("0201 03616263 01000000C3A9 0000803F0000003F000000000000803F 02000000 0100000000000000 0200000000000000"), stream.ToArray());

        stream.Position = 0;
        var reader = new SerializerReader(stream);
        Assert.Equal((258, "abc"), (reader.SerializeUShort(0), reader.SerializeString(null)));
        Assert.Equal(['é'], reader.SerializeChar(null));
        Assert.Equal(new(1, 0.5f, 0), reader.SerializeColor(default));
        // The list that is passed in has to be reused: it stays the same object, and its old 9
        // gives way to 1 and 2.
        List<ulong>? roomy = new(8) { 9 }, read = roomy;
        reader.SerializeULong(ref read);
        Assert.Same(roomy, read);
        Assert.Equal(numbers, read);
    }

    [Fact]
    public void Tiles_and_doodads_are_packed_into_words()
    {
        Assert.Equal(0x70081u, TileData.Blank.Pack());
        Assert.Equal(new(2, WmRotation.Rotation.Vector2, WmRegionType.Snow, WmTileType.Edge, WmLakeType.Water, false), TileData.Unpack(0xFFF94628));

        var grid = new WmGridData(8, 8);
        grid.SetDoodad(3, 5, 12, scale: 200, offsetX: 10, offsetY: 20, rotation: 9);
        Assert.True(grid.GetDoodadData(3, 5, out ulong word));
        // From the highest byte down: rotation 9, offset y 20 (14), offset x 10 (0A), scale 200
        // (C8), doodad 12 (0C), then 003 and 005 for the tile.
        Assert.Equal(0x09140AC80C003005ul, word);
        // Values that do not fit are clamped, not cut to their low bits: 300 becomes 255, and 40
        // becomes 15 instead of 8.
        grid.SetDoodad(3, 5, 12, scale: 300, offsetX: 999, offsetY: 0, rotation: 40);
        grid.GetDoodadData(3, 5, out word);
        Assert.Equal(new(3, 5, 12, 255, 255, 0, 15), DoodadData.Unpack(word));
    }

    [Fact]
    public void A_tile_is_as_high_as_its_lowest_corner_and_corners_outside_count_as_river()
    {
        var grid = new WmGridData(4, 4);
        // Only the point (1, 1) has height 1, so it sets the height of tile (0, 0). Tile (3, 2)
        // would need points at x = 4 and therefore gets 0.
        for (int i = 0; i < 16; i++) grid.SetGridPointHeight(i % 4, i / 4, (byte)(i == 5 ? 1 : 2));
        Assert.Equal([1, 2, 0, 0], new byte[] { grid.GetTileHeight(0, 0), grid.GetTileHeight(2, 2), grid.GetTileHeight(3, 2), grid.GetTileHeight(-1, 0) });
    }

    [Theory]
    [InlineData(1, 126, false, false)]
    [InlineData(2, 127, true, false)]
    [InlineData(3, 143, true, true)]
    public void Older_headers_lack_the_wonder_and_the_sun(byte version, int length, bool hasWonder, bool hasSun)
    {
        var settings = WmEnvironmentSettings.Default with { DirectionalLightColor = Color.Grey };
        byte[] current = SerializerWriter.ToBytes(new WmStaticSectorDataHeader(settings, isWorldWonder: true));
        // The 16 bytes of the sun's colour, 126 to 141, lie before the final byte for the wonder.
        // Version 2 has that byte right after the first 126, which gives 127.
        byte[] file = [version, .. current[1..126], .. hasSun ? current[126..142] : [], .. hasWonder ? current[142..] : []];
        Assert.Equal(length, file.Length);

        var header = Read<WmStaticSectorDataHeader>(file);
        Assert.Equal(hasWonder, header.WorldWonder);
        Assert.Equal(hasSun ? settings : WmEnvironmentSettings.Default, header.EnvironmentSettings);
    }

    [Fact]
    public void A_sector_looks_for_its_textures_in_the_maps_folder_only()
    {
        var sector = Read<WmStaticSectorData>(Bytes(SECTOR));
        // The file names a/b and c; the folder a is dropped.
        Assert.Equal(["Assets/Content/WorldMap/b", "Assets/Content/WorldMap/c"], sector.TexturePaths);
        Assert.Equal((2, 1), (sector.GridData.Width, sector.GridData.Height));
    }

    [Fact]
    public void A_sector_that_is_cut_anywhere_is_refused()
    {
        byte[] file = Bytes(SECTOR);
        for (int length = 0; length < file.Length; length++) Assert.Throws<EndOfStreamException>(() => Read<WmStaticSectorData>(file[..length]));
    }

    [Theory]
    [InlineData("02000000 01000000 02000000", "03000000 01000000 02000000")]        // not a power of two
    [InlineData("02000000 01000000 02000000", "02000000 02000000 02000000")]        // too few tiles
    [InlineData("02000000 81000700", "FFFFFFFF 81000700")]                          // a negative count
    [InlineData("02000000 81000700", "FFFFFF7F 81000700")]                          // would require gigabytes
    [InlineData("81000700 00000000", "9F000700 00000000")]                          // a region that does not exist
    public void A_sector_that_contradicts_itself_is_refused(string sound, string damaged) =>
        Assert.True(Record.Exception(() => Read<WmStaticSectorData>(Bytes(SECTOR.Replace(sound, damaged)))) is InvalidDataException or EndOfStreamException);

    /// <summary>
    /// With 5 sectors per side and 2^6 = 64 tiles per sector side, (130, 70) lies in column 2, row
    /// 1: sector 1 · 5 + 2 = 7, local index 6 · 64 + 2 = 386. In the second row the point is
    /// clamped to (0, 319).
    /// </summary>
    [Theory]
    [InlineData(130, 70, 7, 386)]
    [InlineData(-7, 1_000_000, 20, 63 * 64)]
    public void Global_coordinates_are_clamped_into_the_map(int x, int y, int sector, int localIndex)
    {
        var mapping = new WmSectorMapping(5, 6);
        Assert.Equal((sector, localIndex), (mapping.GetSectorIndexByGlobalCoords(x, y), mapping.GetLocalIndexByGlobalCoords(x, y)));
    }

    /// <summary>
    /// Each row differs in one value from 5, 7, 0 and 1; index 25 is the first beyond 5 × 5 sectors
    /// counted from 0.
    /// </summary>
    [Theory]
    [InlineData(0, 7, 0, 1)]
    [InlineData(5, 20, 0, 1)]
    [InlineData(5, 7, 25, 1)]
    [InlineData(5, 7, 0, 0)]
    public void A_mapping_that_describes_no_map_is_refused(int dimension, int sectorDimension, int index, int files)
    {
        var message = new Shr.MapSectors
        {
            dimension = dimension,
            sectorDimension = sectorDimension,
            index = [index],
            sector = [.. Enumerable.Repeat("a", files)],
        };
        Assert.Throws<InvalidDataException>(() => WmSerializer.ConvertProtobuf2GameData(message, out _));
    }

    static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));

    static T Read<T>(byte[] file) where T : ITvSerializable, new()
    {
        var data = new T();
        data.Serialize(new SerializerReader(new MemoryStream(file)), 1);
        return data;
    }
}
