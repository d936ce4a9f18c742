using Tarvenor.CityScene.Environment;

namespace Tarvenor.CityScene.Templates;

/// <summary>Helpers for the templates of the city.</summary>
static class TemplateParts
{
    /// <summary>Adds an object with a mesh from the content.</summary>
    public static SceneObject Model(this TemplateBuild b, string name, string mesh, SceneObject? parent = null, Material? material = null)
    {
        var o = b.Object(name, parent);
        o.Add<MeshFilter>(f => f.SharedMesh = b.Load<Mesh>($"models/{mesh}"));
        o.Add<MeshRenderer>(r => r.SharedMaterial = material ?? WorldMaterials.Lit);
        return o;
    }
}
