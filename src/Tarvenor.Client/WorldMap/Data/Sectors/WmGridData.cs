/*
 * Holds one sector's terrain in memory and moves it to and from a serializer. Whole grids come in
 * through Initialize, which both the constructors with data and a reading Serialize end in, so
 * size and tile kinds are checked before any state changes. Single tiles are read by unpacking
 * their word in TileAt and written by Change, which unpacks, alters and repacks it. Width,
 * Dimension and m_tileData must agree, because a position becomes a list index by a shift of
 * Dimension. A grid from the parameterless constructor has size 0 and no valid position until it
 * is read.
 */
using Tarvenor.Core;
using Tarvenor.Net.Serialization;
using Tarvenor.WorldMap.Geometry;
using static Tarvenor.WorldMap.Data.CompressedMapData;

namespace Tarvenor.WorldMap.Data;

/// <summary>The tiles of a sector as packed words, row by row, and its doodads by position.</summary>
public sealed class WmGridData() : IGridData
{
    public const byte DOODAD_NONE = 255;
    static readonly float s_halfGridSize = 0.5f;

    /// <summary>
    /// Each word also contains its own X and Y, which must equal its key: only the values are
    /// saved, and the keys are rebuilt from them.
    /// </summary>
    readonly Dictionary<WmCoordinate, ulong> m_doodadData = new(new WmCoordinateEqualityComparer());
    List<uint> m_tileData = [];

    /// <summary>A grid of blank tiles.</summary>
    public WmGridData(int width, int height) : this(width, height, [.. Enumerable.Repeat(TileData.Blank.Pack(), width * height)], []) { }

    /// <summary>
    /// The grid keeps the tile list itself and later edits it in place, so the caller should not go
    /// on using it; the doodad words are copied.
    /// </summary>
    public WmGridData(int width, int height, List<uint> tiles, List<ulong> doodads) : this() => Initialize(width, height, tiles, doodads);

    public int Width { get; private set; }
    public int Height { get; private set; }
    public int Dimension { get; private set; }

    /// <summary>
    /// Turns a grid point, seen as the given corner of a tile, into that tile's lower left point:
    /// (5, 3) as UpperRight gives (4, 2). Results stop at 0, so (0, 3) as LowerRight stays (0, 3).
    /// </summary>
    public static IntVector2 ConvertToLowerLeftGridPoint(IntVector2 point, WmGridPointType type) => type switch
    {
        WmGridPointType.LowerLeft => point,
        WmGridPointType.LowerRight => new(Math.Max(0, point.x - 1), point.y),
        WmGridPointType.UpperLeft => new(point.x, Math.Max(0, point.y - 1)),
        WmGridPointType.UpperRight => new(Math.Max(0, point.x - 1), Math.Max(0, point.y - 1)),
        _ => IntVector2.zero,
    };

    /// <summary>The world position (x, z) of one corner of the tile that is centred on `point`.</summary>
    public static Vector2 GetCenterOfTile(IntVector2 point, WmGridPointType type) => type switch
    {
        WmGridPointType.LowerLeft => new(point.x - s_halfGridSize, point.y - s_halfGridSize),
        WmGridPointType.LowerRight => new(point.x + s_halfGridSize, point.y - s_halfGridSize),
        WmGridPointType.UpperLeft => new(point.x - s_halfGridSize, point.y + s_halfGridSize),
        WmGridPointType.UpperRight => new(point.x + s_halfGridSize, point.y + s_halfGridSize),
        _ => Vector2.Zero,
    };

    public void Serialize(SerializerBase serializer, ushort version)
    {
        // The order width, height, tiles, doodads is the stored format, and the same calls serve
        // both directions.
        int width = serializer.SerializeInt(Width), height = serializer.SerializeInt(Height);
        List<uint>? tiles = m_tileData;
        List<ulong>? doodads = [.. m_doodadData.Values];
        serializer.SerializeUInt(ref tiles);
        serializer.SerializeULong(ref doodads);
        // When writing, the grid is left untouched. When reading, Initialize throws
        // InvalidDataException for unusable data and the previous content stays.
        if (serializer.IsReading) Initialize(width, height, tiles, doodads);
    }

    /// <summary>
    /// A negative coordinate becomes a huge uint, so one comparison covers both ends of the range.
    /// </summary>
    public bool IsValidPos(int x, int y) => (uint)x < Width && (uint)y < Height;
    /// <summary>
    /// The shift replaces a multiplication by the width and works only because that is a power of
    /// two: with width 32 and Dimension 5, (3, 2) gives 3 + 64 = 67.
    /// </summary>
    public int GetPositionIndex(int x, int y) => x + (y << Dimension);

    public void GetPositionCoords(int index, out int x, out int y)
    {
        // The reverse of GetPositionIndex: with Dimension 5, index 67 gives 67 & 31 = 3 and 67 >>
        // 5 = 2.
        x = index & ((1 << Dimension) - 1);
        y = index >> Dimension;
    }

    public byte GetGridPointHeight(int x, int y) => IsValidPos(x, y) ? TileAt(x, y).Height : (byte)0;
    public byte GetTileHeight(int x, int y) => IsValidPos(x, y) ? GetTileHeightUnsafe(x, y) : (byte)0;
    public WmTileType GetTileType(int x, int y) => IsValidPos(x, y) ? GetTileTypeUnsafe(x, y) : WmTileType.Invalid;
    public WmLakeType GetLakeType(int x, int y) => IsValidPos(x, y) ? GetLakeTypeUnsafe(x, y) : WmLakeType.Invalid;
    /// <summary>
    /// Outside the sector the answer is Count, which WmRotation.GetRotation can't look up in its
    /// array of eight.
    /// </summary>
    public WmRotation.Rotation GetTileRotation(int x, int y) => IsValidPos(x, y) ? GetTileRotationUnsafe(x, y) : WmRotation.Rotation.Count;
    public WmRegionType GetRegionType(int x, int y) => IsValidPos(x, y) ? GetRegionTypeUnsafe(x, y) : WmRegionType.Desert;
    public bool GetBlocking(int x, int y) => !IsValidPos(x, y) || TileAt(x, y).Blocked;

    /// <summary>
    /// The corners are read with the range check even here, since x + 1 and y + 1 can lie past the
    /// edge. Such points count as 0, so tiles in the last column and row have height 0.
    /// </summary>
    public byte GetTileHeightUnsafe(int x, int y) => Math.Min(
        Math.Min(GetGridPointHeight(x, y), GetGridPointHeight(x + 1, y)),
        Math.Min(GetGridPointHeight(x, y + 1), GetGridPointHeight(x + 1, y + 1)));

    public WmTileType GetTileTypeUnsafe(int x, int y) => TileAt(x, y).Type;
    public WmLakeType GetLakeTypeUnsafe(int x, int y) => TileAt(x, y).Lake;
    public WmRotation.Rotation GetTileRotationUnsafe(int x, int y) => TileAt(x, y).Rotation;
    public WmRegionType GetRegionTypeUnsafe(int x, int y) => TileAt(x, y).Region;
    public bool GetBlockingUnsafe(int index) => TileData.Unpack(m_tileData[index]).Blocked;

    public bool HasDoodad(ushort x, ushort y) => m_doodadData.ContainsKey(new(x, y));
    public byte GetDoodadId(ushort x, ushort y) => GetDoodadData(x, y, out ulong word) ? DoodadData.GetVariation(word) : DOODAD_NONE;

    public bool GetDoodadData(ushort x, ushort y, out ulong word)
    {
        word = 0;
        // The range check can skip the lookup, so word is set to 0 beforehand.
        return IsValidPos(x, y) && m_doodadData.TryGetValue(new(x, y), out word);
    }

    public bool GetDoodad(ushort x, ushort y, out byte id, out ushort scale, out ushort offsetX, out ushort offsetY, out ushort rotation)
    {
        bool found = GetDoodadData(x, y, out ulong word);
        var doodad = DoodadData.Unpack(word);
        // Without a doodad the word is 0 and would unpack to variation 0, which is a usable id, so
        // DOODAD_NONE has to be put in its place.
        id = found ? doodad.Variation : DOODAD_NONE;
        scale = doodad.Scale;
        offsetX = doodad.OffsetX;
        offsetY = doodad.OffsetY;
        rotation = doodad.Rotation;
        return found;
    }

    /// <summary>
    /// The height belongs to a grid point shared by up to four tiles, so this can also change
    /// GetTileHeight of the tiles to the left and below. Keep it within 0 to 7, as Pack does not
    /// mask it.
    /// </summary>
    public void SetGridPointHeight(int x, int y, byte height) => Change(x, y, tile => tile with { Height = height });
    public void SetTileType(int x, int y, WmTileType type) => Change(x, y, tile => tile with { Type = type });
    public void SetLakeType(int x, int y, WmLakeType lake) => Change(x, y, tile => tile with { Lake = lake });
    public void SetTileRotation(int x, int y, WmRotation.Rotation rotation) => Change(x, y, tile => tile with { Rotation = rotation });
    public void SetRegionType(int x, int y, WmRegionType region) => Change(x, y, tile => tile with { Region = region });
    public void SetBlocking(int x, int y, bool blocked) => Change(x, y, tile => tile with { Blocked = blocked });

    public void SetDoodad(ushort x, ushort y, byte doodadId, ushort scale, ushort offsetX, ushort offsetY, ushort rotation)
    {
        if (!IsValidPos(x, y)) return;
        if (doodadId == DOODAD_NONE)
        {
            m_doodadData.Remove(new(x, y));
            return;
        }
        // The values are capped because Pack would let larger ones run into neighbouring fields. A
        // doodad already at this position is replaced.
        m_doodadData[new(x, y)] = new DoodadData(x, y, doodadId, Math.Min(scale, DoodadData.MAX_SCALE),
            Math.Min(offsetX, DoodadData.MAX_OFFSET), Math.Min(offsetY, DoodadData.MAX_OFFSET), Math.Min(rotation, DoodadData.MAX_ROTATION)).Pack();
    }

    void Initialize(int width, int height, List<uint> tiles, List<ulong> doodads)
    {
        // IsPow2 is false for zero and negative numbers too, so Log2 below gets a positive width.
        if (!BitOperations.IsPow2(width)) throw new InvalidDataException($"the grid's width {width} is not a power of two");
        // The product is computed as long: 65536 × 65536 would wrap to 0 as an int and match an
        // empty list.
        if (tiles.Count != (long)width * height) throw new InvalidDataException($"a grid of {width} × {height} has {tiles.Count} tiles");
        // The bit fields can hold more than the enums define, for example lake values 3 to 6. This
        // last check must stay ahead of the assignments, so that a rejected grid changes nothing.
        if (tiles.FindIndex(word => !IsKnown(TileData.Unpack(word))) is >= 0 and var bad) throw new InvalidDataException($"tile {bad} is of no known kind");

        Width = width;
        Height = height;
        Dimension = BitOperations.Log2((uint)width);
        m_tileData = tiles;
        m_doodadData.Clear();
        m_doodadData.EnsureCapacity(doodads.Count);
        foreach (ulong word in doodads)
        {
            var doodad = DoodadData.Unpack(word);
            // If two words name the same position, the later one wins.
            m_doodadData[new(doodad.X, doodad.Y)] = word;
        }
    }

    /// <summary>These fields are used as indices into the tile catalogue.</summary>
    static bool IsKnown(TileData tile) =>
        tile is { Rotation: < WmRotation.Rotation.Count, Region: < WmRegionType.Count, Type: < WmTileType.Count, Lake: < WmLakeType.Count or WmLakeType.None };

    TileData TileAt(int x, int y) => TileData.Unpack(m_tileData[GetPositionIndex(x, y)]);

    void Change(int x, int y, Func<TileData, TileData> change)
    {
        if (IsValidPos(x, y)) m_tileData[GetPositionIndex(x, y)] = change(TileAt(x, y)).Pack();
    }
}
