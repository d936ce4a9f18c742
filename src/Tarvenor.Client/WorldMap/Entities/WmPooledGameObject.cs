namespace Tarvenor.WorldMap.Entities;

/// <summary>A scene object that draws one mesh, with its components at hand.</summary>
public sealed class WmPooledGameObject
{
    public readonly SceneObject gameObj;
    public readonly MeshRenderer meshRenderer;
    public readonly MeshFilter meshFilter;

    /// <summary>The renderer keeps this array, so a change of material allocates nothing.</summary>
    readonly Material[] m_materials = new Material[1];

    internal WmPooledGameObject(SceneObject parent)
    {
        gameObj = new("Mesh", parent);
        meshFilter = gameObj.Add<MeshFilter>();
        meshRenderer = gameObj.Add<MeshRenderer>(static r => r.Enabled = false);
    }

    /// <summary>Guards against an object being returned twice and then handed to two users.</summary>
    internal bool IsInPool { get; set; }

    public void SetMaterial(Material material)
    {
        m_materials[0] = material;
        meshRenderer.SharedMaterials = m_materials;
    }
}
