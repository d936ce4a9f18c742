/*
 * Holds the life cycle that the pools of the map share, and the pool of sectors itself. OnWake
 * subscribes to the low memory event, and OnFirstFrame fills the sector pool before IsInitialized
 * can become true. From then on sectors are taken and returned, and a new one is cloned whenever
 * the stack is empty. HandleLowMemory empties the stack and passes the request on to the partial
 * clear methods.
 */
using Tarvenor.Frame.Devices;
using Tarvenor.Rules;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Owns the pools of the world map's scene. They only grow, except when memory runs low.</summary>
public sealed partial class WmPoolMgr : Component, IPoolMgr
{
    /// <summary>
    /// Both the number of sectors made in advance and the most that may wait in the pool. A sector
    /// returned while four are waiting is destroyed.
    /// </summary>
    const int SECTOR_COUNT = 4;

    [Authored] public WmGameObjectPool m_gameObjectPool;
    /// <summary>An inactive object with a <see cref="WmSector"/>.</summary>
    [Authored] public SceneObject m_sectorPrefab;

    readonly Stack<WmSector> m_sectorPool = [];
    bool m_initialized;

    public bool IsInitialized => m_initialized && this.Exists();

    public WmPooledGameObject GetScenode() => m_gameObjectPool.GetScenode();
    public void ReleaseScenode(WmPooledGameObject pooled) => m_gameObjectPool.ReleaseScenode(pooled);

    public WmSector GetSectorFromPool() => m_sectorPool.TryPop(out var sector) ? sector : CreateNewSector();

    public void AddSectorToPool(WmSector sector)
    {
        if (m_sectorPool.Count < SECTOR_COUNT) m_sectorPool.Push(sector);
        else Life.Destroy(sector.SceneObject);
    }

    /// <summary>Drops what is not in use.</summary>
    public void HandleLowMemory()
    {
        while (m_sectorPool.TryPop(out var sector)) Life.Destroy(sector.SceneObject);
        m_gameObjectPool.Clear();
        ClearTerrainPools();
        ClearEntityPools();
        ClearMarchPools();
    }

    protected override void OnWake() => LowMemoryManager.OnLowMemory += HandleLowMemory;

    protected override void OnFirstFrame()
    {
        while (m_sectorPool.Count < SECTOR_COUNT) m_sectorPool.Push(CreateNewSector());
        m_initialized = true;
    }

    protected override void OnDestroyed()
    {
        // The event belongs to the class, not to an instance, so without this it would keep
        // calling a destroyed manager.
        LowMemoryManager.OnLowMemory -= HandleLowMemory;
        m_initialized = false;
    }

    partial void ClearTerrainPools();
    partial void ClearEntityPools();
    partial void ClearMarchPools();

    WmSector CreateNewSector()
    {
        // The prefab must carry a WmSector, since the result is used without a check.
        var sector = Life.Clone(m_sectorPrefab, Transform).Get<WmSector>()!;
        sector.SceneObject.SetActive(false);
        sector.Renderer.Reserve(WorldLayout.SectorSide);
        return sector;
    }
}
