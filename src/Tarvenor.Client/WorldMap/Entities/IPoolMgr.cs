namespace Tarvenor.WorldMap.Entities;

/// Hands out and takes back everything that the world map draws.
public partial interface IPoolMgr
{
    WmPooledGameObject GetScenode();
    void ReleaseScenode(WmPooledGameObject pooled);
}
