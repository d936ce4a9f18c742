namespace Tarvenor.Content.Icons;

/// How the icons of one group are made.
/// <param name="Bundle">Those that tables of the interface name are built in; those that records name come with the bundle for screens.</param>
/// <param name="Plate">Whether they stand on a coloured tile.</param>
/// <param name="Pressed">Buttons have a second picture for the moment of the press.</param>
/// <param name="Tile">Drawn once more without their plate: for tiles in the colour of their rarity, for prices on buttons, for lists of values.</param>
/// <param name="Round">Players' faces are drawn once more on a disc.</param>
/// <param name="Selected">Drawn once more on a golden plate, for the one that is chosen.</param>
/// <param name="Banner">Drawn once more as a wide picture.</param>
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

    /// Stands for any picture that is not there, so it must not need a bundle.
    const string Missing = "icon_missing";

    public static IconGroup Of(Icon icon) => icon.Key == Missing ? s_table : s_all.GetValueOrDefault(icon.Group, s_table);
}
