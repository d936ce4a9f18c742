/*
 * Keeps a file name for each sector of a square map and does the arithmetic between four ways to
 * name a place: sector coordinates or index, global coordinates, global index, and local position
 * within a sector. SetSector fills the file table, its parallel table of name numbers and the list
 * of short names together. The conversions rest on SectorOf and LocalOf, which split a global
 * coordinate at bit sectorDimension: the high bits give the sector, the low bits the tile in it.
 * For example, with 5 sectors of 2^7 tiles a side, global (300, 150) lies in sector (2, 1), index
 * 7, at local (44, 22).
 */
namespace Tarvenor.WorldMap.Data;

/// <summary>The square grid of sectors: which file holds each, and conversions between sector, global and local coordinates.
/// Conversions from global coordinates to a sector or a local position clamp into the map; the others trust their input.</summary>
/// <param name="sectorDimension">The base-2 logarithm of a sector's side.</param>
public sealed class WmSectorMapping(ushort worldMapDimension, ushort sectorDimension)
{
    /// <summary>
    /// Indexed by x + y * Width; an entry is null until SetSector names its file.
    /// </summary>
    readonly string?[] m_sectorFile = new string?[worldMapDimension * worldMapDimension];
    /// <summary>
    /// Parallel to m_sectorFile. As numbering starts at 1, a 0 here means that no file has been
    /// set.
    /// </summary>
    readonly int[] m_sectorFileHashes = new int[worldMapDimension * worldMapDimension];
    readonly Dictionary<string, int> m_sectorNameToHash = [];
    readonly Dictionary<int, string> m_sectorHashToName = [];
    readonly List<string> m_existingSectors = [];

    /// <summary>Within this many tiles of a sector's centre its fog and light are not blended with the neighbours'.</summary>
    public float EnvironmentRadius { get; set; } = (1 << sectorDimension) * 0.5f;

    public ushort WorldMapDimension => worldMapDimension;
    public ushort Width => worldMapDimension;
    public ushort Height => worldMapDimension;
    public ushort SectorDimension => sectorDimension;
    public ushort SectorWidth => (ushort)(1 << sectorDimension);
    public ushort SectorHeight => SectorWidth;
    /// <summary>
    /// The side must fit in 16 bits. The largest map that WmSerializer accepts, 255 sectors of 2^8
    /// tiles, gives 65280.
    /// </summary>
    public int GlobalWidth => (ushort)(worldMapDimension << sectorDimension);
    public int GlobalHeight => GlobalWidth;
    public int SectorCount => m_sectorFile.Length;
    /// <summary>The distinct file names without directory and extension.</summary>
    public List<string> ExistingSectors => [.. m_existingSectors];

    /// <summary>
    /// Null both for a position off the map and for a sector without a file, whereas the overload
    /// by index throws when the index is out of range.
    /// </summary>
    public string? GetSector(ushort x, ushort y) => x < Width && y < Height ? GetSector(GetSectorIndexBySectorCoords(x, y)) : null;
    public string? GetSector(ushort index) => m_sectorFile[index];
    public string? GetSectorWithoutExtension(ushort index) => Path.GetFileNameWithoutExtension(m_sectorFile[index]);
    public int GetSectorHash(ushort index) => m_sectorFileHashes[index];
    /// <summary>
    /// Not a pure lookup: a name not seen before is given a number and stays registered.
    /// </summary>
    public int GetSectorHash(string sectorName) => CalcSectorHashCode(sectorName);
    public string? GetSectorFileByHash(int sectorNameHash) => m_sectorHashToName.GetValueOrDefault(sectorNameHash);

    /// <summary>Names are numbered from 1 as they are first seen, so two names never share a key.</summary>
    public int CalcSectorHashCode(string sector)
    {
        // The number depends on the order in which names arrive, so it means something only within
        // this mapping and should not be stored or compared with another's.
        if (m_sectorNameToHash.TryGetValue(sector, out int hash)) return hash;
        hash = m_sectorNameToHash.Count + 1;
        m_sectorNameToHash[sector] = hash;
        m_sectorHashToName[hash] = sector;
        return hash;
    }

    public void SetSector(ushort x, ushort y, string sector)
    {
        if (x < Width && y < Height) SetSector(GetSectorIndexBySectorCoords(x, y), sector);
    }

    public void SetSector(ushort index, string sector)
    {
        m_sectorFile[index] = sector;
        // The number is taken from the full name with directory and extension, so a lookup by
        // short name would get a different one.
        m_sectorFileHashes[index] = CalcSectorHashCode(sector);
        string shortName = Path.GetFileNameWithoutExtension(sector);
        // Several sectors may share one file, which is listed once. Replacing a sector's file does
        // not remove the old name from this list.
        if (!m_existingSectors.Contains(shortName)) m_existingSectors.Add(shortName);
    }

    public ushort GetSectorIndexBySectorCoords(ushort x, ushort y) => (ushort)(x + y * Width);
    /// <summary>
    /// Positions off the map give the nearest edge sector: on a map 640 tiles wide, -5 is treated
    /// as 0 and 700 as 639, which is in column 4.
    /// </summary>
    public ushort GetSectorIndexByGlobalCoords(int globalX, int globalY) => GetSectorIndexBySectorCoords(SectorOf(globalX), SectorOf(globalY));
    public ushort GetSectorIndexByGlobalIndex(uint globalIndex) => GetSectorIndexByGlobalCoords(ColumnOf(globalIndex), RowOf(globalIndex));
    public uint GetGlobalIndexByGlobalCoords(int globalX, int globalY) => (uint)(globalX + globalY * GlobalWidth);
    /// <summary>
    /// With the largest sectors, 2^8 tiles a side, the last index is 255 * 256 + 255 = 65535, which
    /// just fits the ushort.
    /// </summary>
    public ushort GetLocalIndexByGlobalCoords(int globalX, int globalY) => (ushort)GetLocalIndexByLocalCoords(LocalOf(globalX), LocalOf(globalY));
    public ushort GetLocalIndexByGlobalIndex(uint globalIndex) => GetLocalIndexByGlobalCoords(ColumnOf(globalIndex), RowOf(globalIndex));
    public uint GetLocalIndexByLocalCoords(ushort localX, ushort localY) => (uint)((localY << sectorDimension) + localX);

    public void GetSectorCoordsBySectorIndex(ushort sectorIndex, out ushort sectorX, out ushort sectorY)
    {
        sectorX = (ushort)(sectorIndex % Width);
        sectorY = (ushort)(sectorIndex / Width);
    }

    /// <summary>
    /// The offset is the global position of the sector's local tile (0, 0).
    /// </summary>
    public void GetSectorOffsetByIndex(ushort sectorIndex, out int offsetX, out int offsetY) =>
        GetGlobalCoordsByLocalCoords(sectorIndex, 0, 0, out offsetX, out offsetY);

    public void GetSectorCoordsByGlobalCoords(int globalX, int globalY, out ushort sectorX, out ushort sectorY)
    {
        sectorX = SectorOf(globalX);
        sectorY = SectorOf(globalY);
    }

    public void GetGlobalCoordsByGlobalIndex(uint globalIndex, out int globalX, out int globalY)
    {
        globalX = ColumnOf(globalIndex);
        globalY = RowOf(globalIndex);
    }

    public void GetLocalCoordsByGlobalCoords(int globalX, int globalY, out ushort localX, out ushort localY)
    {
        localX = LocalOf(globalX);
        localY = LocalOf(globalY);
    }

    public void GetLocalCoordsByGlobalIndex(uint globalIndex, out ushort localX, out ushort localY) =>
        GetLocalCoordsByGlobalCoords(ColumnOf(globalIndex), RowOf(globalIndex), out localX, out localY);

    public void GetLocalCoordsByLocalIndex(ushort localIndex, out ushort localX, out ushort localY)
    {
        localX = (ushort)(localIndex & (SectorWidth - 1));
        localY = (ushort)(localIndex >> sectorDimension);
    }

    public void GetGlobalCoordsByLocalCoords(ushort sectorIndex, ushort localX, ushort localY, out int globalX, out int globalY)
    {
        // % and / bind tighter than the shift, so the sector's column and row are found first. For
        // sector 7 on a map 5 wide with 2^7 tiles a side, that is column 2 and row 1, hence global
        // 256 + localX and 128 + localY.
        globalX = (sectorIndex % Width << sectorDimension) + localX;
        globalY = (sectorIndex / Width << sectorDimension) + localY;
    }

    int Clamped(int global) => Math.Clamp(global, 0, GlobalWidth - 1);
    ushort SectorOf(int global) => (ushort)(Clamped(global) >> sectorDimension);
    /// <summary>
    /// SectorWidth is a power of two, so the mask keeps the remainder: 300 &amp; 127 = 44.
    /// </summary>
    ushort LocalOf(int global) => (ushort)(Clamped(global) & (SectorWidth - 1));
    /// <summary>
    /// Undoes GetGlobalIndexByGlobalCoords together with RowOf: on a map 640 wide, index 96300 is
    /// column 300, row 150.
    /// </summary>
    int ColumnOf(uint globalIndex) => (int)(globalIndex % GlobalWidth);
    int RowOf(uint globalIndex) => (ushort)(globalIndex / GlobalWidth);
}
