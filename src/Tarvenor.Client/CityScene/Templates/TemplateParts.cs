using Tarvenor.CityScene.Environment;

namespace Tarvenor.CityScene.Templates;

/// What templates of the city are put together from.
static class TemplateParts
{
    /// An object that shows one of the content's meshes.
    public static SceneObject Model(this TemplateBuild b, string name, string mesh, SceneObject? parent = null, Material? material = null)
    {
        var o = b.Object(name, parent);
        o.Add<MeshFilter>(f => f.SharedMesh = b.Load<Mesh>($"models/{mesh}"));
        o.Add<MeshRenderer>(r => r.SharedMaterial = material ?? WorldMaterials.Lit);
        return o;
    }
}
