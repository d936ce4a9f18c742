/*
 * Converts between four ways to name a tile: global coordinates, global index, sector index with
 * local coordinates, and sector index with local index. The arithmetic lies in the sector mapping;
 * this half of the class forwards to it and adds overloads that take or return vectors.
 * Conversions that the mapping is not asked for directly are chained through global coordinates.
 * The loading half uses these methods to find sectors and place them in the scene.
 */
using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>The map's sizes, and the conversions between global tiles, sectors and sector-local tiles. Conversions need a mapping.</summary>
public sealed partial class WmSectorManagerModel
{
    /// <summary>
    /// Both global sizes are 0 before Initialize, while the sizes below throw.
    /// </summary>
    public int GlobalWidth => SectorMapping?.GlobalWidth ?? 0;
    public int GlobalHeight => SectorMapping?.GlobalHeight ?? 0;
    /// <summary>
    /// Also the step from one row of sectors to the next in LoadRequiredSectors: with 10 sectors in
    /// a row, sector 23 is followed by 24 along x and by 33 along y.
    /// </summary>
    public ushort HorizontalNumberOfSectors => Mapping.Width;
    public ushort VerticalNumberOfSectors => Mapping.Height;
    public ushort SectorWidth => Mapping.SectorWidth;
    public ushort SectorHeight => Mapping.SectorHeight;

    /// <summary>
    /// Fails with a clear message when a conversion runs before Initialize has set the mapping.
    /// </summary>
    WmSectorMapping Mapping => SectorMapping ?? throw new InvalidOperationException("The sector manager has no mapping yet");

    /// <summary>The base-2 logarithm of a sector's side.</summary>
    public ushort GetSectorDimension() => Mapping.SectorDimension;

    /// <summary>
    /// Passes the name to the mapping only. The headers that Initialize has read, and sectors
    /// already held, are not refreshed here.
    /// </summary>
    public void SetSector(ushort x, ushort y, string fileName) => Mapping.SetSector(x, y, fileName);
    public void SetSector(ushort sectorIndex, string fileName) => Mapping.SetSector(sectorIndex, fileName);

    public ushort GetSectorIndexByGlobalCoords(int x, int y) => Mapping.GetSectorIndexByGlobalCoords(x, y);
    public ushort GetSectorIndexByGlobalCoords(IntVector2 position) => GetSectorIndexByGlobalCoords(position.x, position.y);
    /// <summary>
    /// Both values must lie within 0..65535, because they are cast before the mapping sees them.
    /// </summary>
    public ushort GetSectorIndexBySectorCoords(int x, int y) => Mapping.GetSectorIndexBySectorCoords((ushort)x, (ushort)y);
    public ushort GetSectorIndexByGlobalIndex(uint globalIndex) => Mapping.GetSectorIndexByGlobalIndex(globalIndex);

    public void GetSectorCoordsByGlobalCoords(int x, int y, out ushort sectorX, out ushort sectorY) =>
        Mapping.GetSectorCoordsByGlobalCoords(x, y, out sectorX, out sectorY);

    public void GetSectorCoordsBySectorIndex(ushort sectorIndex, out ushort sectorX, out ushort sectorY) =>
        Mapping.GetSectorCoordsBySectorIndex(sectorIndex, out sectorX, out sectorY);

    public void GetSectorOffsetByIndex(ushort sectorIndex, out int x, out int y) => Mapping.GetSectorOffsetByIndex(sectorIndex, out x, out y);
    /// <summary>
    /// A sector's offset is the global position of its local tile (0, 0).
    /// </summary>
    public IntVector2 GetSectorOffsetByIndex(ushort sectorIndex) => GetGlobalCoordsByLocalCoords(sectorIndex, IntVector2.zero);

    public void GetLocalCoordsByGlobalCoords(int x, int y, out ushort localX, out ushort localY) =>
        Mapping.GetLocalCoordsByGlobalCoords(x, y, out localX, out localY);

    public void GetLocalCoordsByGlobalCoords(IntVector2 position, out ushort localX, out ushort localY) =>
        GetLocalCoordsByGlobalCoords(position.x, position.y, out localX, out localY);

    public void GetLocalCoordsByGlobalIndex(uint globalIndex, out ushort localX, out ushort localY) =>
        Mapping.GetLocalCoordsByGlobalIndex(globalIndex, out localX, out localY);

    public void GetLocalCoordsByLocalIndex(ushort localIndex, out ushort localX, out ushort localY) =>
        Mapping.GetLocalCoordsByLocalIndex(localIndex, out localX, out localY);

    public IntVector2 GetLocalCoordsByLocalIndex(ushort localIndex)
    {
        GetLocalCoordsByLocalIndex(localIndex, out ushort localX, out ushort localY);
        return new(localX, localY);
    }

    /// <summary>
    /// A ushort can number 65,536 tiles, as in a sector of 256 by 256, so a larger sector would not
    /// fit a local index.
    /// </summary>
    public ushort GetLocalIndexByGlobalCoords(int x, int y) => Mapping.GetLocalIndexByGlobalCoords(x, y);
    public ushort GetLocalIndexByGlobalCoords(IntVector2 position) => GetLocalIndexByGlobalCoords(position.x, position.y);
    public ushort GetLocalIndexByGlobalIndex(uint globalIndex) => Mapping.GetLocalIndexByGlobalIndex(globalIndex);

    public void GetGlobalCoordsByLocalCoords(ushort sectorIndex, ushort localX, ushort localY, out int x, out int y) =>
        Mapping.GetGlobalCoordsByLocalCoords(sectorIndex, localX, localY, out x, out y);

    /// <summary>
    /// Adds the sector's offset to the local position. With sectors of 64 by 64 tiles, local (3, 5)
    /// in the sector at column 2, row 1 is global (131, 69). Negative local values don't survive
    /// the casts.
    /// </summary>
    public IntVector2 GetGlobalCoordsByLocalCoords(ushort sectorIndex, IntVector2 local)
    {
        GetGlobalCoordsByLocalCoords(sectorIndex, (ushort)local.x, (ushort)local.y, out int x, out int y);
        return new(x, y);
    }

    public void GetGlobalCoordsByGlobalIndex(uint globalIndex, out int x, out int y) => Mapping.GetGlobalCoordsByGlobalIndex(globalIndex, out x, out y);

    public IntVector2 GetGlobalCoordsByGlobalIndex(uint globalIndex)
    {
        GetGlobalCoordsByGlobalIndex(globalIndex, out int x, out int y);
        return new(x, y);
    }

    /// <summary>
    /// The global index is a uint, as a whole map can have more tiles than a ushort can number.
    /// </summary>
    public uint GetGlobalIndexByGlobalCoords(int x, int y) => Mapping.GetGlobalIndexByGlobalCoords(x, y);
    public uint GetGlobalIndexByGlobalCoords(IntVector2 position) => GetGlobalIndexByGlobalCoords(position.x, position.y);

    /// <summary>
    /// Goes from local index to local coordinates, then to global coordinates and last to the
    /// global index. The sector index is needed because a local index repeats in each sector.
    /// </summary>
    public uint GetGlobalIndexByLocalIndex(ushort sectorIndex, ushort localIndex) =>
        GetGlobalIndexByGlobalCoords(GetGlobalCoordsByLocalCoords(sectorIndex, GetLocalCoordsByLocalIndex(localIndex)));

    public uint GetGlobalIndexByLocalCoords(ushort sectorIndex, ushort localX, ushort localY) =>
        GetGlobalIndexByGlobalCoords(GetGlobalCoordsByLocalCoords(sectorIndex, new(localX, localY)));
}
