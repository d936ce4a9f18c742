using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The pools of what marches are drawn with.</summary>
public partial interface IPoolMgr
{
    /// <summary>For a ribbon. The object keeps its mesh, which the next ribbon fills anew.</summary>
    WmPooledGameObject GetMarchScenode();
    void ReleaseMarchScenode(WmPooledGameObject pooled);

    WmTroopRenderable GetTroopRenderable();
    void ReleaseTroopRenderable(WmTroopRenderable renderable);
    /// <summary>Null if no such model is waiting; the caller then loads one.</summary>
    AsyncScenode? GetAsyncTroopScenode(string type);
    void ReleaseAsyncTroopGameObject(string type, AsyncScenode model);
}
