namespace Tarvenor.WorldMap.Data;

/// <summary>The terrain of one sector, in its local coordinates. The methods named Unsafe skip the range check.</summary>
public interface IGridDataReader
{
    int Width { get; }
    int Height { get; }
    /// <summary>The base-2 logarithm of the width.</summary>
    int Dimension { get; }

    bool IsValidPos(int x, int y);
    int GetPositionIndex(int x, int y);
    void GetPositionCoords(int index, out int x, out int y);

    /// <summary>0 outside the sector.</summary>
    byte GetGridPointHeight(int x, int y);
    /// <summary>The lowest of the tile's four corners.</summary>
    byte GetTileHeight(int x, int y);
    WmTileType GetTileType(int x, int y);
    WmLakeType GetLakeType(int x, int y);
    WmRotation.Rotation GetTileRotation(int x, int y);
    WmRegionType GetRegionType(int x, int y);
    /// <summary>True outside the sector.</summary>
    bool GetBlocking(int x, int y);

    byte GetTileHeightUnsafe(int x, int y);
    WmTileType GetTileTypeUnsafe(int x, int y);
    WmLakeType GetLakeTypeUnsafe(int x, int y);
    WmRotation.Rotation GetTileRotationUnsafe(int x, int y);
    WmRegionType GetRegionTypeUnsafe(int x, int y);
    bool GetBlockingUnsafe(int index);

    bool HasDoodad(ushort x, ushort y);
    /// <summary>WmGridData.DOODAD_NONE where there is none.</summary>
    byte GetDoodadId(ushort x, ushort y);
    bool GetDoodadData(ushort x, ushort y, out ulong word);
    bool GetDoodad(ushort x, ushort y, out byte id, out ushort scale, out ushort offsetX, out ushort offsetY, out ushort rotation);
}
