using Tarvenor.Services.Assets;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Data;

/// <summary>Keeps the sectors under the camera loaded, by reference count.
/// The view takes its references every frame and then releases those of the frame before.</summary>
public sealed partial class WmSectorManagerModel
{
    /// <summary>Bits of the visibility mask: the visible rectangle reaches into the next sector along x, or along y.</summary>
    public const byte NEXT_COLUMN = 1, NEXT_ROW = 2;

    static readonly WmStaticSectorDataHeader s_defaultHeader = new();

    readonly Dictionary<ushort, SectorInformation> m_sectors = [];
    IStaticSectorDataHeader?[] m_sectorHeaders = [];
    IDynamicMapDataProvider m_dynamicMapDataProvider = null!;
    IPoolMgr? m_poolMgr;

    [Inject] public WmSectorCacheManagerModel SectorCacheManagerModel { get; set; }
    [Inject] public WmViewportModel ViewportModel { get; set; }
    [Inject] public MapDataSectorManagerInitializedSignal SectorManagerInitializedSignal { get; set; }
    [Inject] public MapDataSectorInitializedSignal SectorInitializedSignal { get; set; }
    [Inject] public MapDataSectorGettingUnloadedSignal SectorGettingUninitializedSignal { get; set; }
    [Inject] public MapDataSectorUnloadedSignal SectorUnloadedSignal { get; set; }
    [Inject] public WmSectorUnreadableSignal SectorUnreadableSignal { get; set; }

    /// <summary>Null before `Initialize`.</summary>
    public WmSectorMapping? SectorMapping { get; private set; }
    public bool IsInitialized => m_poolMgr?.IsInitialized == true;

    /// <summary>Releases every sector that is still held and reads the headers of all sectors of the mapping.</summary>
    public void Initialize(WmSectorMapping mapping, IDynamicMapDataProvider dynamicMapDataProvider, IPoolMgr poolMgr)
    {
        if (IsInitialized) ReleaseAllSectors();
        m_sectors.Clear();      // without a pool, their scene is gone and they with it
        SectorCacheManagerModel.Initialize(mapping);
        SectorMapping = mapping;
        m_dynamicMapDataProvider = dynamicMapDataProvider;
        m_poolMgr = poolMgr;
        m_sectorHeaders = ReadHeaders(mapping);
        SectorManagerInitializedSignal.Dispatch();
    }

    /// <summary>Takes one reference; the first one starts loading the sector.</summary>
    public WmSector RequestAndLockSector(ushort sectorIndex)
    {
        if (!m_sectors.TryGetValue(sectorIndex, out var held)) return Load(sectorIndex);
        held.m_referenceCount++;
        if (SectorCacheManagerModel.RequestAndLockSector(Mapping.GetSectorHash(sectorIndex)) is { } data) InitializeSector(sectorIndex, data);
        return held.m_sector;
    }

    /// <summary>Takes one more reference on a sector that is held already.</summary>
    public bool LockSector(ushort sectorIndex)
    {
        if (!m_sectors.TryGetValue(sectorIndex, out var held)) return false;
        held.m_referenceCount++;
        return true;
    }

    public void ReleaseSector(ushort sectorIndex, bool force = false)
    {
        if (!m_sectors.TryGetValue(sectorIndex, out var held) || --held.m_referenceCount > 0 && !force) return;
        SectorGettingUninitializedSignal.Dispatch(sectorIndex);
        held.m_sector.Unload();
        held.m_sector.SceneObject.SetActive(false);
        m_poolMgr!.AddSectorToPool(held.m_sector);
        m_sectors.Remove(sectorIndex);
        SectorUnloadedSignal.Dispatch(sectorIndex);
    }

    /// <summary>Takes a reference on each of the up to four sectors under the rectangle, whose first tile lies in the given sector.
    /// Returns true if none of them is still loading.</summary>
    public bool LoadRequiredSectors(WmRect visibleRect, ushort sectorIndex, out byte visibilityBitMask)
    {
        GetLocalCoordsByGlobalCoords(visibleRect.X, visibleRect.Y, out ushort localX, out ushort localY);
        // A rectangle that ends in the sea beyond the last sector needs no further one.
        bool nextColumn = visibleRect.X2 < GlobalWidth && localX + visibleRect.Width >= SectorWidth;
        bool nextRow = visibleRect.Y2 < GlobalHeight && localY + visibleRect.Height > SectorHeight;
        visibilityBitMask = (byte)((nextColumn ? NEXT_COLUMN : 0) | (nextRow ? NEXT_ROW : 0));

        bool areReady = true;
        for (int row = 0; row <= (nextRow ? 1 : 0); row++)
        {
            for (int column = 0; column <= (nextColumn ? 1 : 0); column++)
                areReady &= UpdateSector((ushort)(sectorIndex + row * HorizontalNumberOfSectors + column));
        }
        return areReady;
    }

    /// <summary>Gives back the references of one `LoadRequiredSectors`.</summary>
    public void ReleaseRequiredSectors(ushort sectorIndex, byte visibilityBitMask)
    {
        for (int row = 0; row <= (visibilityBitMask & NEXT_ROW) >> 1; row++)
        {
            for (int column = 0; column <= (visibilityBitMask & NEXT_COLUMN); column++)
                ReleaseSector((ushort)(sectorIndex + row * HorizontalNumberOfSectors + column));
        }
    }

    public void UpdateCache() => SectorCacheManagerModel.UpdateCache();

    public WmSector? GetSector(ushort sectorIndex) => m_sectors.GetValueOrDefault(sectorIndex)?.m_sector;
    public WmSector? GetSector(int globalX, int globalY) => SectorMapping == null ? null : GetSector(GetSectorIndexByGlobalCoords(globalX, globalY));
    public WmRenderer? GetRenderer(ushort sectorIndex) => GetSector(sectorIndex)?.Renderer;
    public bool IsSectorLoaded(ushort sectorIndex) => GetSector(sectorIndex)?.IsLoaded == true;
    public bool IsSectorLoaded(int globalX, int globalY) => GetSector(globalX, globalY)?.IsLoaded == true;

    /// <summary>True if the sector is held but its file cannot be read: waiting for it to load is pointless.</summary>
    public bool HasSectorFailed(ushort sectorIndex) => GetSector(sectorIndex)?.State == WmSector.LoadingState.Failed;

    public IStaticSectorDataHeader GetSectorDataHeader(ushort sectorIndex) => m_sectorHeaders.ElementAtOrDefault(sectorIndex) ?? s_defaultHeader;

    static IStaticSectorDataHeader?[] ReadHeaders(WmSectorMapping mapping)
    {
        var headers = mapping.ExistingSectors.ToDictionary(name => name, name => ResourceSerializer.ReadSync<WmStaticSectorDataHeader>(
            WmSerializer.ASSETBUNDLE_WORLDMAP, WmSerializer.DEFAULT_RESOURCE_DIR + WmStaticSectorData.GetHeaderFilename(name)));
        return [.. Enumerable.Range(0, mapping.SectorCount).Select(index => headers.GetValueOrDefault(mapping.GetSectorWithoutExtension((ushort)index) ?? ""))];
    }

    void ReleaseAllSectors()
    {
        foreach (ushort sectorIndex in m_sectors.Keys.ToArray()) ReleaseSector(sectorIndex, force: true);
    }

    bool UpdateSector(ushort sectorIndex)
    {
        var sector = RequestAndLockSector(sectorIndex);
        if (sector.IsLoaded) sector.UpdateVisibility(ViewportModel.VisibleRect, ViewportModel.GetViewportCorners());
        return sector.State != WmSector.LoadingState.Uninitialized;
    }

    WmSector Load(ushort sectorIndex)
    {
        var sector = m_poolMgr!.GetSectorFromPool();
        sector.SceneObject.SetActive(true);
        m_sectors[sectorIndex] = new(sector);

        // The callbacks look the sector up again: by then this object may serve another one.
        var state = new WmSectorSerializerState(
            read => InitializeSector(sectorIndex, ((WmSectorSerializerState)read).StaticSectorData!),
            () => OnLoadFailed(sectorIndex),
            sectorIndex,
            Mapping.GetSector(sectorIndex),
            sector);
        var data = SectorCacheManagerModel.RequestAndLockSector(Mapping.GetSectorHash(sectorIndex), state, state.SectorName);
        if (data != null) InitializeSector(sectorIndex, data);
        else sector.PreInitialize(GetSectorOffsetByIndex(sectorIndex), SectorWidth, SectorHeight);
        return sector;
    }

    void OnLoadFailed(ushort sectorIndex)
    {
        if (GetSector(sectorIndex) is not { } sector) return;
        sector.MarkFailed();
        SectorUnreadableSignal.Dispatch();
    }

    void InitializeSector(ushort sectorIndex, WmStaticSectorData data)
    {
        if (!IsInitialized || GetSector(sectorIndex) is not { IsLoaded: false } sector) return;
        sector.Initialize(this, ViewportModel, sectorIndex, data, m_dynamicMapDataProvider, m_poolMgr!);
        SectorInitializedSignal.Dispatch(sectorIndex);
    }

    sealed class SectorInformation(WmSector sector)
    {
        public readonly WmSector m_sector = sector;
        public int m_referenceCount = 1;
    }
}
