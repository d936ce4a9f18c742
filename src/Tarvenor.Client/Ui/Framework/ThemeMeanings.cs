namespace Tarvenor.Ui.Framework;

/// <summary>Colours that carry meaning. None is the only cue: rarity also shows gems, a relation its sign, a change its arrow.</summary>
public static partial class Theme
{
    /// <summary>The accent colours of icons, by their names in content/icons.txt.</summary>
    public static readonly IReadOnlyDictionary<string, Color> Accents = new Dictionary<string, Color>
    {
        ["Brick"] = Color.Hex("#F0906A"),
        ["Food"] = Color.Hex("#BFDC6A"),
        ["Gold"] = Color.Hex("#FFD24D"),
        ["Ankh"] = Color.Hex("#4FE6D6"),
        ["Energy"] = Color.Hex("#B9A3FF"),
        ["Worship"] = Color.Hex("#FFE9B0"),
        ["Daggers"] = Color.Hex("#FF8FA3"),
        ["Stamina"] = Color.Hex("#8CE99A"),
        ["WarScroll"] = Color.Hex("#E3C08A"),
        ["AllianceCoin"] = Color.Hex("#D5DCE8"),
        ["AllianceToken"] = Color.Hex("#EFB184"),
        ["CraftingTome"] = Color.Hex("#8FB3FF"),
        ["Common"] = Color.Hex("#C6CFE2"),
        ["Uncommon"] = Positive,
        ["Rare"] = Sky,
        ["Epic"] = Color.Hex("#D0A2FF"),
        ["Legendary"] = Color.Hex("#FFC94A"),
        ["Own"] = Color.Hex("#6EB6FF"),
        ["Ally"] = Color.Hex("#66E3A8"),
        ["Hostile"] = Color.Hex("#FF7A6E"),
        ["Sand"] = Sand100,
        ["Mist"] = Mist400,
        ["Positive"] = Positive,
        ["Negative"] = Negative,
        ["Warning"] = Warning,
    };

    public static Color Of(UiRarity rarity) => Accents[rarity == UiRarity.Invalid ? nameof(UiRarity.Common) : rarity.ToString()];

    public static Color Of(Relation relation) => relation == Relation.Neutral ? Sand100 : Accents[relation.ToString()];

    /// <summary>Stronger relation colours for ribbons, territories, roofs and banners on the sunlit map.</summary>
    public static Color OnMap(Relation relation) => relation switch
    {
        Relation.Own => Color.Hex("#4E9BFF"),
        Relation.Ally => Color.Hex("#3FD88F"),
        Relation.Hostile => Color.Hex("#F2564A"),
        _ => Sand100,
    };
    public static readonly Color MapSelection = Color.Hex("#2FE0D2"), MonsterPlate = Color.Hex("#D0A2FF");
    /// <summary>The body and the outline of the ghosts that stand in shrines.</summary>
    public static readonly Color GhostBody = Color.Hex("#5FB8E8"), GhostRim = Color.Hex("#B8F4FFB0");
    /// <summary>The dome over a city on the map.</summary>
    public static readonly Color ShieldDome = Color.Hex("#6FD0FF30"), ShieldRim = Color.Hex("#D0F6FFD0");
    /// <summary>The earth under what stands on the map, in the order of the regions: desert, volcano, green land, jungle, snow, wonder.</summary>
    public static readonly IReadOnlyList<Color> TroddenEarth =
        [.. new[] { "#D8AE74", "#54464A", "#CDB57C", "#A89660", "#B4C4D8", "#B9A0DC" }.Select(Color.Hex)];
}
