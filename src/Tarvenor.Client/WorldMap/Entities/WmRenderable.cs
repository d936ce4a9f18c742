using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws a list of meshes by borrowing one pooled mesh object for each while it is enabled.</summary>
public abstract class WmRenderable(EntityFlags type) : WmObject(type)
{
    readonly List<WmPooledGameObject> m_pooledMeshGameObjects = [];

    protected Entry[] m_meshes = [];

    public Vector3 Position => m_position;

    /// <summary>Ends every initialisation: returns what an earlier use has left borrowed.</summary>
    public virtual void PostInitialize(IPoolMgr poolMgr) => ReleasePooledGameObjects(poolMgr);

    public override void Release(IPoolMgr poolMgr)
    {
        ReleasePooledGameObjects(poolMgr);
        base.Release(poolMgr);
    }

    public override void SetVisibility(bool visible)
    {
        base.SetVisibility(visible);
        foreach (var pooled in m_pooledMeshGameObjects) pooled.meshRenderer.Enabled = visible;
    }

    /// <summary>Only the object's own meshes count, which are borrowed first.</summary>
    public override bool IsMet(Ray ray, out float distance)
    {
        distance = float.PositiveInfinity;
        for (int i = 0; i < m_meshes.Length && i < m_pooledMeshGameObjects.Count; i++)
            if (m_pooledMeshGameObjects[i].meshRenderer.IsMet(ray, out float met)) distance = MathF.Min(distance, met);
        return float.IsFinite(distance);
    }

    protected override void OnEnable(IPoolMgr poolMgr, WmMaterialState? materialState)
    {
        for (int i = 0; i < m_meshes.Length; i++)
        {
            var pooled = Borrow(poolMgr, m_meshes[i].m_mesh, m_position, ApplyRotationToMesh(i) ? m_rotation : Quaternion.Identity, GetScale());
            ApplyMaterial(pooled, i, materialState);
        }
    }

    protected override void OnDisable(IPoolMgr poolMgr) => ReleasePooledGameObjects(poolMgr);

    protected void ReleasePooledGameObjects(IPoolMgr poolMgr)
    {
        for (int i = m_pooledMeshGameObjects.Count - 1; i >= 0; i--) poolMgr.ReleaseScenode(m_pooledMeshGameObjects[i]);
        m_pooledMeshGameObjects.Clear();
    }

    /// <summary>A mesh object comes on the default layer, untinted and casting shadows; overrides change that here.</summary>
    protected virtual void ApplyMaterial(WmPooledGameObject pooled, int meshIndex, WmMaterialState? materialState) =>
        pooled.SetMaterial(GetMaterial(meshIndex, materialState));

    protected virtual Vector3 GetScale() => Vector3.One;
    protected virtual bool ApplyRotationToMesh(int meshIndex) => true;
    protected virtual Material GetMaterial(int meshIndex, WmMaterialState? materialState) => m_meshes[meshIndex].m_material[Entry.s_defaultMaterialIndex];

    /// <summary>Takes a mesh object that stays with this renderable until it is disabled.</summary>
    protected WmPooledGameObject Borrow(IPoolMgr poolMgr, Mesh mesh, Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var pooled = poolMgr.GetScenode();
        var transform = pooled.gameObj.Transform;
        transform.LocalPosition = position;
        transform.LocalRotation = rotation;
        transform.LocalScale = scale;
        pooled.meshFilter.SharedMesh = mesh;
        pooled.meshRenderer.Enabled = m_isVisible;
        m_pooledMeshGameObjects.Add(pooled);
        return pooled;
    }
}
