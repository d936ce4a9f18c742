namespace Tarvenor.WorldMap.Data;

/// <summary>Changes the terrain of one sector. Positions outside the sector are ignored.</summary>
public interface IGridDataWriter
{
    void SetGridPointHeight(int x, int y, byte height);
    void SetTileType(int x, int y, WmTileType type);
    void SetLakeType(int x, int y, WmLakeType lake);
    void SetTileRotation(int x, int y, WmRotation.Rotation rotation);
    void SetRegionType(int x, int y, WmRegionType region);
    void SetBlocking(int x, int y, bool blocked);
    /// <summary>The id WmGridData.DOODAD_NONE removes the doodad.</summary>
    void SetDoodad(ushort x, ushort y, byte doodadId, ushort scale, ushort offsetX, ushort offsetY, ushort rotation);
}
