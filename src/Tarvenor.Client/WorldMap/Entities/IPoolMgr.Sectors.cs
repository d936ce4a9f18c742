using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// The pool of sector objects.
public partial interface IPoolMgr
{
    /// True once the sector pool is filled, for as long as the pool's scene exists.
    bool IsInitialized { get; }

    WmSector GetSectorFromPool();
    void AddSectorToPool(WmSector sector);
}
