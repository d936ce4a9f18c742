namespace Tarvenor.CityScene.Environment;

/// Materials that everything in the world shares, so that equal models are drawn together.
static class WorldMaterials
{
    const string PLAIN = "PLAIN";

    static readonly int s_shelf = Shader.Id("_Shelf"), s_glow = Shader.Id("_Glow");
    static readonly Dictionary<string, Material> s_all = [];
    static readonly HashSet<Material> s_loaded = [];
    static bool s_isPlain;

    static WorldMaterials() => Statics.OnReset(() =>
    {
        s_all.Clear();
        s_loaded.Clear();
        s_isPlain = false;
    });

    /// Houses, trees, ships: their vertex colours say what they are made of.
    public static Material Lit => Of("World/Lit");
    /// Skinned figures in their own colours.
    public static Material Figure => Of("World/Figure");
    /// Alliance buildings, which show how far they are built.
    public static Material Construction => Of("World/Construction");
    public static Material River => Of("World/River", change: static m => m.Set(s_shelf, 1.1f));
    public static Material Sky => Of("World/Sky");
    public static Material Smoke => Particles("puff", glow: 0);
    /// Apart from the others, for it darkens when a fire goes out.
    public static Material Fire => Particles("flame", glow: 0.3f);
    public static Material Sparks => Particles("spark", glow: 0.2f);

    /// As `Lit`, but apart for each kind: light runs over all farms, or all hospitals glow, and nothing else does.
    public static Material Building(UiBuildingType type) => Of("World/Lit", type.ToString());

    /// The way of a march. Ribbons of one use share the material.
    public static Material Ribbon(string use, Action<Material> change) => Of("World/Ribbon", use, change);

    /// Leaves out what costs most without a graphics card.
    public static void MakePlain(bool plain)
    {
        s_isPlain = plain;
        foreach (var material in s_all.Values.Concat(s_loaded)) material.Keyword(PLAIN, plain);
    }

    /// Lets a material that came from a bundle follow the same choice.
    public static void Include(Material material)
    {
        if (s_loaded.Add(material)) material.Keyword(PLAIN, s_isPlain);
    }

    static Material Particles(string shape, float glow) => Of("World/Particle", shape, m =>
    {
        m.MainTexture = BuiltIn.Load<Texture>($"particles/{shape}");
        m.Set(s_glow, glow);
    });

    static Material Of(string shader, string use = "", Action<Material>? change = null)
    {
        if (s_all.TryGetValue(shader + use, out var known)) return known;
        var made = s_all[shader + use] = new(Shader.Find(shader));
        made.Keyword(PLAIN, s_isPlain);
        change?.Invoke(made);
        return made;
    }
}
