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
    /// Apart from the others, for it darkens when a fire goes out.
    public static Material Flames => Of("World/Lit", "flames");

    static Material Of(string shader, string use = "") =>
        s_all.TryGetValue(shader + use, out var known) ? known : s_all[shader + use] = new(Shader.Find(shader));
}
