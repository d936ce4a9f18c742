namespace Tarvenor.WorldMap.Entities;

/// <summary>Hands out and takes back everything that the world map draws.</summary>
public partial interface IPoolMgr
{
    WmPooledGameObject GetScenode();
    void ReleaseScenode(WmPooledGameObject pooled);
}
