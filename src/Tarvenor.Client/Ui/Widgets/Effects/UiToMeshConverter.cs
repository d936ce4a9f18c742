using System.Runtime.InteropServices;

namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Passes the geometry of the graphic on the same object to a mesh renderer, so that it is sorted and occluded like objects of the 3D scene.</summary>
public sealed class UiToMeshConverter : MeshModifier
{
    /// <summary>Shared by graphics with the same material, texture and render queue, and destroyed with the last converter.</summary>
    static readonly Dictionary<(int Material, int Texture, int Queue), Material> s_materials = [];
    static int s_refCount;

    [Authored] public MeshRenderer? m_renderer;
    [Authored] public MeshFilter? m_mesh;
    /// <summary>The vertex attributes of the mesh besides positions and the first texture coordinates.</summary>
    [Authored] public bool m_supportNormals, m_supportTangents, m_supportUvB, m_supportVertexColors = true;
    /// <summary>Uses the material after its modifiers, such as masks.</summary>
    [Authored] public bool m_supportMaterialModifiers;
    Mesh? m_meshObject;

    static UiToMeshConverter() => Statics.OnReset(() =>
    {
        s_materials.Clear();
        s_refCount = 0;
    });

    protected override void OnWake() => s_refCount++;

    protected override void OnDestroyed()
    {
        Life.Destroy(m_meshObject);
        if (--s_refCount > 0) return;
        foreach (var material in s_materials.Values) Life.Destroy(material);
        s_materials.Clear();
    }

    protected override void Modify(VertexBuilder v)
    {
        if (m_mesh.OrNone() is not { } filter) return;
        filter.SharedMesh = m_meshObject ??= new() { Name = $"UiMesh_{SceneObject.Name}", Dynamic = true };
        Fill(m_meshObject, v);
        v.FastClear();
        m_renderer.OrNone()?.SharedMaterial = GetMaterial(Graphic!);
    }

    void Fill(Mesh mesh, VertexBuilder v)
    {
        if (mesh.VertexCount != v.Count) mesh.Clear();
        mesh.SetVertices(v.Positions);
        mesh.SetUv(0, v.Uv0);
        mesh.SetUv(1, If(m_supportUvB, v.Uv1));
        mesh.SetColors(If(m_supportVertexColors, v.Colors));
        mesh.SetNormals(If(m_supportNormals, v.Normals));
        mesh.SetTangents(If(m_supportTangents, v.Tangents));
        mesh.SetTriangles(v.Indices);
    }

    static ReadOnlySpan<T> If<T>(bool isWanted, List<T> stream) => isWanted ? CollectionsMarshal.AsSpan(stream) : [];

    Material GetMaterial(Graphic graphic)
    {
        var source = m_supportMaterialModifiers ? graphic.MaterialForRendering : graphic.Material;
        var key = (graphic.Material.InstanceId, graphic.MainTexture?.InstanceId ?? 0, source.Queue);
        return s_materials.GetValueOrDefault(key).OrNone() ?? (s_materials[key] = new(source) { MainTexture = graphic.MainTexture });
    }
}
