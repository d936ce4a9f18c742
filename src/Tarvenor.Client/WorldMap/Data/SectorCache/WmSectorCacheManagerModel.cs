using Tarvenor.Frame;
using Tarvenor.Services.Assets;

namespace Tarvenor.WorldMap.Data;

/// <summary>Keeps parsed sector files, so that a sector that comes back into view is drawn again without reading its file.</summary>
public sealed class WmSectorCacheManagerModel
{
    readonly Dictionary<int, AccessInformation> m_cache = new(20);
    WmSectorMapping? m_sectorMapping;

    enum State { Pending, Loaded, Failed }

    [Inject] public ISectorCacheStrategy SectorCacheStrategy { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }

    public void Initialize(WmSectorMapping? mapping)
    {
        m_sectorMapping = mapping;
        foreach (int hash in m_cache.Keys.ToArray()) Evict(hash);
    }

    /// <summary>Returns the file's data if it is loaded. Otherwise the file is read, and the state hears how that ended.
    /// A file that could not be read is not tried again until the cache has forgotten it.</summary>
    public WmStaticSectorData? RequestAndLockSector(int sectorNameHash, WmSectorSerializerState? state = null, string? sectorName = null)
    {
        SectorCacheStrategy.MarkRequested(sectorNameHash);
        if (!m_cache.TryGetValue(sectorNameHash, out var entry))
            entry = Read(sectorNameHash, sectorName ?? m_sectorMapping?.GetSectorFileByHash(sectorNameHash));

        if (entry.m_state == State.Loaded) return entry.m_staticSectorData;
        if (entry.m_state == State.Failed) state?.OnFailed();
        else if (state != null) entry.m_waiting.Add(state);
        return null;
    }

    public void UpdateCache()
    {
        SectorCacheStrategy.UpdateCache();
        foreach (int hash in SectorCacheStrategy.GetOutdated()) Evict(hash);
    }

    AccessInformation Read(int hash, string? fileName)
    {
        var entry = m_cache[hash] = new() { m_state = fileName == null ? State.Failed : State.Pending };
        if (fileName == null) return entry;
        var read = new WmSectorCacheSerializerState(_ => OnLoadComplete(hash, entry, fileName), () => OnLoadFailed(entry), sectorSerializerState: null);
        string path = WmSerializer.DEFAULT_RESOURCE_DIR + fileName;
        RoutineRunner.StartCoroutine(ResourceSerializer.ReadAsync(WmSerializer.ASSETBUNDLE_WORLDMAP, path, entry.m_staticSectorData, read));
        return entry;
    }

    void OnLoadComplete(int hash, AccessInformation entry, string fileName)
    {
        if (m_cache.GetValueOrDefault(hash) != entry)
        {
            entry.m_staticSectorData.UnloadAssets();        // evicted during the read; a sector that still needs it has asked again
            return;
        }
        if (entry.m_staticSectorData.GridData is var grid && (grid.Width != m_sectorMapping!.SectorWidth || grid.Height != m_sectorMapping.SectorHeight))
        {
            ResourceSerializer.LogUnreadable(fileName, $"its grid of {grid.Width} × {grid.Height} tiles belongs to another map");
            entry.m_staticSectorData.UnloadAssets();
            OnLoadFailed(entry);
            return;
        }
        entry.m_state = State.Loaded;
        foreach (var state in entry.TakeWaiting()) state.OnSuccess(entry.m_staticSectorData);
    }

    static void OnLoadFailed(AccessInformation entry)
    {
        entry.m_state = State.Failed;
        foreach (var state in entry.TakeWaiting()) state.OnFailed();
    }

    void Evict(int hash)
    {
        if (m_cache.Remove(hash, out var entry) && entry.m_state == State.Loaded) entry.m_staticSectorData.UnloadAssets();
    }

    sealed class AccessInformation
    {
        public readonly WmStaticSectorData m_staticSectorData = new();
        public List<WmSectorSerializerState> m_waiting = [];
        public State m_state;

        public List<WmSectorSerializerState> TakeWaiting() => Interlocked.Exchange(ref m_waiting, []);
    }
}
