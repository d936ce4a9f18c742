namespace Tarvenor.Content.Icons;

/// <summary>The settings for the icons of one group.</summary>
/// <param name="Bundle">Icons that are referenced by the interface's tables are built in. Those that are referenced by databases are in the bundle for
/// screens.</param>
/// <param name="Plate">True for a coloured background tile.</param>
/// <param name="Pressed">Adds a second version for pressed buttons.</param>
/// <param name="Tile">Adds a version without the plate, for tiles in the colour of their rarity, prices on buttons and lists of values.</param>
/// <param name="Round">Adds a round version, for players' portraits.</param>
/// <param name="Selected">Adds a version on a golden plate, for the selected entry.</param>
/// <param name="Banner">Adds a wide version.</param>
sealed record IconGroup(string Bundle, bool Plate = true, bool Pressed = false, bool Tile = false,
    bool Round = false, bool Selected = false, bool Banner = false)
{
    public const string ForScreens = "ui_ondemand";

    static readonly IconGroup s_table = new(ContentLayout.BuiltIn), s_record = new(ForScreens), s_thing = new(ForScreens, Tile: true);

    static readonly Dictionary<string, IconGroup> s_all = new()
    {
        ["symbol"] = s_table with { Plate = false },
        ["action"] = s_table with { Pressed = true },
        ["resource"] = s_table with { Tile = true },
        ["attribute"] = s_table with { Tile = true },
        ["avatar"] = s_table with { Round = true },
        ["league"] = s_table with { Selected = true, Banner = true },
        ["building"] = s_record,
        ["troop"] = s_record,
        ["power"] = s_record,
        ["modifier"] = s_record,
        ["guardian"] = s_thing,
        ["report"] = s_record with { Banner = true },
        ["item"] = s_thing,
        ["material"] = s_thing,
        ["gear"] = s_thing,
        ["reward"] = s_thing,
    };

    /// <summary>The placeholder for missing pictures. It must be available before any bundle.</summary>
    const string Missing = "icon_missing";

    public static IconGroup Of(Icon icon) => icon.Key == Missing ? s_table : s_all.GetValueOrDefault(icon.Group, s_table);
}
