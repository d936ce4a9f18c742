namespace Tarvenor.WorldMap.Data;

/// The terrain of one sector, in its local coordinates. The methods named Unsafe skip the range check.
public interface IGridDataReader
{
    int Width { get; }
    int Height { get; }
    /// The base-2 logarithm of the width.
    int Dimension { get; }

    bool IsValidPos(int x, int y);
    int GetPositionIndex(int x, int y);
    void GetPositionCoords(int index, out int x, out int y);

    /// 0 outside the sector.
    byte GetGridPointHeight(int x, int y);
    /// The lowest of the tile's four corners.
    byte GetTileHeight(int x, int y);
    WmTileType GetTileType(int x, int y);
    WmLakeType GetLakeType(int x, int y);
    WmRotation.Rotation GetTileRotation(int x, int y);
    WmRegionType GetRegionType(int x, int y);
    /// True outside the sector.
    bool GetBlocking(int x, int y);

    byte GetTileHeightUnsafe(int x, int y);
    WmTileType GetTileTypeUnsafe(int x, int y);
    WmLakeType GetLakeTypeUnsafe(int x, int y);
    WmRotation.Rotation GetTileRotationUnsafe(int x, int y);
    WmRegionType GetRegionTypeUnsafe(int x, int y);
    bool GetBlockingUnsafe(int index);

    bool HasDoodad(ushort x, ushort y);
    /// WmGridData.DOODAD_NONE where there is none.
    byte GetDoodadId(ushort x, ushort y);
    bool GetDoodadData(ushort x, ushort y, out ulong word);
    bool GetDoodad(ushort x, ushort y, out byte id, out ushort scale, out ushort offsetX, out ushort offsetY, out ushort rotation);
}
