using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The pool of sector objects.</summary>
public partial interface IPoolMgr
{
    /// <summary>True once the sector pool is filled, for as long as the pool's scene exists.</summary>
    bool IsInitialized { get; }

    WmSector GetSectorFromPool();
    void AddSectorToPool(WmSector sector);
}
