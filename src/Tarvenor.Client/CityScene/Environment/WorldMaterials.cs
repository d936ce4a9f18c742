using Tarvenor.Engine.Testing;

namespace Tarvenor.CityScene.Environment;

/// Materials that everything in the world shares, so that equal models are drawn together.
static class WorldMaterials
{
    static readonly int s_shelf = Shader.Id("_Shelf");
    static readonly Dictionary<string, Material> s_all = [];

    static WorldMaterials() => Statics.OnReset(s_all.Clear);

    /// Houses, trees, ships: their vertex colours say what they are made of.
    public static Material Lit => Of("World/Lit");
    public static Material River => Of("World/River", change: static m => m.Set(s_shelf, 1.1f));
    public static Material Sky => Of("World/Sky");
    /// Apart from the others, for it darkens when a fire goes out.
    public static Material Flames => Of("World/Lit", "flames");

    static Material Of(string shader, string use = "", Action<Material>? change = null)
    {
        if (s_all.TryGetValue(shader + use, out var known)) return known;
        var made = s_all[shader + use] = new(Shader.Find(shader));
        change?.Invoke(made);
        return made;
    }
}
