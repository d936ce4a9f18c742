/*
 * Recycles marches in two layers: the light WmTroopRenderable, which is made when none is waiting,
 * and the loaded model that it shows, which is pooled by type. WmTroopRenderable.Release returns
 * both, the model first.
 */
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The pools of what marches are drawn with.</summary>
public sealed partial class WmPoolMgr
{
    [Authored] public WmGameObjectPool m_marchGameObjectPool;

    readonly Stack<WmTroopRenderable> m_troopRenderables = [];
    readonly WmModelPool m_asyncTroopGameObjectPool = new();

    public WmPooledGameObject GetMarchScenode() => m_marchGameObjectPool.GetScenode();
    public void ReleaseMarchScenode(WmPooledGameObject pooled) => m_marchGameObjectPool.ReleaseScenode(pooled);

    public WmTroopRenderable GetTroopRenderable() => m_troopRenderables.TryPop(out var renderable) ? renderable : new();
    public void ReleaseTroopRenderable(WmTroopRenderable renderable) => m_troopRenderables.Push(renderable);
    /// <summary>
    /// Troops are told apart by type alone, so the evolution part of the key is fixed at 0, here
    /// and at release.
    /// </summary>
    public AsyncScenode? GetAsyncTroopScenode(string type) => m_asyncTroopGameObjectPool.Get(type, 0);
    public void ReleaseAsyncTroopGameObject(string type, AsyncScenode model) => m_asyncTroopGameObjectPool.Release(type, 0, model);

    partial void ClearMarchPools()
    {
        m_marchGameObjectPool.Clear();
        m_asyncTroopGameObjectPool.DestroyAll();
    }
}
