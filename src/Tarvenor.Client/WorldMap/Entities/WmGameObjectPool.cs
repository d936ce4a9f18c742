namespace Tarvenor.WorldMap.Entities;

/// <summary>Recycles mesh objects, which stay its children.
/// It must stand at the world's origin, so that their local placement is their place on the map.</summary>
public sealed class WmGameObjectPool : Component
{
    readonly Stack<WmPooledGameObject> m_gameObjectPool = [];

    /// <summary>The object's renderer is disabled.</summary>
    public WmPooledGameObject GetScenode()
    {
        if (!m_gameObjectPool.TryPop(out var pooled)) return new(SceneObject);
        pooled.IsInPool = false;
        pooled.gameObj.Layer = RenderingLayers.DEFAULT;
        pooled.meshRenderer.Tint = Color.White;
        pooled.meshRenderer.CastShadows = true;
        return pooled;
    }

    public void ReleaseScenode(WmPooledGameObject pooled)
    {
        if (pooled.IsInPool || !pooled.gameObj.Exists()) return;
        pooled.IsInPool = true;
        pooled.meshRenderer.Enabled = false;
        m_gameObjectPool.Push(pooled);
    }

    /// <summary>Destroys the objects that are not in use.</summary>
    public void Clear()
    {
        while (m_gameObjectPool.TryPop(out var pooled)) Life.Destroy(pooled.gameObj);
    }
}
