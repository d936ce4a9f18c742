using Tarvenor.Engine.Testing;

namespace Tarvenor.CityScene.Environment;

/// Materials that everything in the world shares, so that equal models are drawn together.
static class WorldMaterials
{
    static readonly Dictionary<string, Material> s_all = [];

    static WorldMaterials() => Statics.OnReset(s_all.Clear);

    /// Houses, trees, ships: their vertex colours say what they are made of.
    public static Material Lit => Of("World/Lit");
    public static Material River => Of("World/River");
    public static Material Sky => Of("World/Sky");

    static Material Of(string shader) => s_all.TryGetValue(shader, out var known) ? known : s_all[shader] = new(Shader.Find(shader));
}
