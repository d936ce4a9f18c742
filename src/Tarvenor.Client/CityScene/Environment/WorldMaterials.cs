namespace Tarvenor.CityScene.Environment;

/// <summary>Shared materials of the 3D scenes, so that equal models can be drawn together.</summary>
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

    /// <summary>For houses, trees and ships, whose vertex colours define the surface.</summary>
    public static Material Lit => Of("World/Lit");
    /// <summary>For skinned figures.</summary>
    public static Material Figure => Of("World/Figure");
    /// <summary>For alliance buildings, which show the progress of their construction.</summary>
    public static Material Construction => Of("World/Construction");
    public static Material River => Of("World/River", change: static m => m.Set(s_shelf, 1.1f));
    public static Material Sky => Of("World/Sky");
    public static Material Smoke => Particles("puff", glow: 0);
    /// <summary>A material of its own, because it darkens when the fire ends.</summary>
    public static Material Fire => Particles("flame", glow: 0.3f);
    public static Material Sparks => Particles("spark", glow: 0.2f);

    /// <summary>Like `Lit`, but one for each building type, because effects change it for all buildings of the type.</summary>
    public static Material Building(UiBuildingType type) => Of("World/Lit", type.ToString());

    /// <summary>For the ribbons of marches.</summary>
    public static Material Ribbon(string use, Action<Material> change) => Of("World/Ribbon", use, change);

    /// <summary>Disables what is most expensive without a graphics card.</summary>
    public static void MakePlain(bool plain)
    {
        s_isPlain = plain;
        foreach (var material in s_all.Values.Concat(s_loaded)) material.Keyword(PLAIN, plain);
    }

    /// <summary>Applies the same setting to a material from a bundle.</summary>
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
