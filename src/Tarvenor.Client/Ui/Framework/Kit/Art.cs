using Tarvenor.Services.Assets;
using Tarvenor.Services.Logging;

namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Loads the interface's sprites and materials. Returns null where no content was built, as in most tests.</summary>
public static class Art
{
    const string MissingIcon = "icons/item/icon_missing";

    static readonly Dictionary<Shape, Sprite?> s_shapes = [];
    static readonly Dictionary<Sign, Sprite?> s_signs = [];
    static Material? s_grey, s_glow;
    static readonly HashSet<string> s_missing = [];

    static Art() => Statics.OnReset(() =>
    {
        s_shapes.Clear();
        s_signs.Clear();
        s_missing.Clear();
    });

    /// <summary>A greyscale material for icons of locked things.</summary>
    public static Material Grey => s_grey ??= new(Shader.Find("Ui/Grey"));
    /// <summary>The material for texts whose style has a glow.</summary>
    public static Material Glow => s_glow ??= new(Shader.Find("Ui/Glow"));

    public static Sprite? Of(Shape shape)
    {
        if (!s_shapes.TryGetValue(shape, out var sprite)) s_shapes[shape] = sprite = BuiltIn.Load<Sprite>(shape.Path);
        return sprite.OrNone();
    }

    public static Sprite? Of(Sign sign)
    {
        if (!s_signs.TryGetValue(sign, out var sprite)) s_signs[sign] = sprite = BuiltIn.Load<Sprite>($"signs/{sign}");
        return sprite.OrNone();
    }

    public static Sprite? Of(Landmark landmark) => BuiltIn.Load<Sprite>($"landmarks/{landmark}");
    public static Sprite? Plate(UiRarity rarity) => BuiltIn.Load<Sprite>($"plates/{rarity}");
    /// <summary>A player's round avatar.</summary>
    public static Sprite? Face(string avatar) => BuiltIn.Load<Sprite>($"faces/{avatar}") ?? BuiltIn.Load<Sprite>("faces/avatar_1");
    /// <summary>The icon's name, such as "resource/m_gold".</summary>
    public static string Of(UiResourceType resource) => $"resource/m_{char.ToLowerInvariant(resource.ToString()[0])}{resource.ToString()[1..]}";
    /// <summary>An icon without its background plate, for tiles.</summary>
    public static Sprite? Glyph(string name) => Find($"glyphs/{name}") ?? Icon(name);
    /// <summary>A wide picture whose left half has room for texts.</summary>
    public static Sprite? Banner(string name) => Find($"banners/{name}");
    public static Sprite? Ornament(string name) => BuiltIn.Load<Sprite>($"ornaments/{name}");

    /// <param name="name">Group and key, such as "resource/m_gold". An unknown name gives a grey question mark.</param>
    public static Sprite? Icon(string name)
    {
        if (Find($"icons/{name}") is { } icon) return icon;
        var missing = BuiltIn.Load<Sprite>(MissingIcon);
        if (missing != null && s_missing.Add(name)) Logger.Warning(null, $"There is no icon {name}");
        return missing;
    }

    /// <summary>Common icons are built in; those of game objects are in a bundle that is loaded before the first game scene.</summary>
    static Sprite? Find(string path) =>
        BuiltIn.Load<Sprite>(path)
            ?? (AssetLoader.IsInitialized ? AssetLoader.Instance.LoadAssetSync<Sprite>(path, AssetBundleConstants.UI_ON_DEMAND_ASSET_BUNDLE) : null);
}
