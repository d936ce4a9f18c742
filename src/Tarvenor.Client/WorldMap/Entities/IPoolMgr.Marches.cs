using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.WorldMap.Entities;

/// The pools of what marches are drawn with.
public partial interface IPoolMgr
{
    /// For a ribbon. The object keeps its mesh, which the next ribbon fills anew.
    WmPooledGameObject GetMarchScenode();
    void ReleaseMarchScenode(WmPooledGameObject pooled);

    WmTroopRenderable GetTroopRenderable();
    void ReleaseTroopRenderable(WmTroopRenderable renderable);
    /// Null if no such model is waiting; the caller then loads one.
    AsyncScenode? GetAsyncTroopScenode(string type);
    void ReleaseAsyncTroopGameObject(string type, AsyncScenode model);
}
