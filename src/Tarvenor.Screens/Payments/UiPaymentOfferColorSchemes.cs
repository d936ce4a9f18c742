/*
 * Maps scheme names to shared schemes, which UiPaymentOfferEntryTheme looks up by an offer's
 * scheme name or backend id.
 */
using System.Diagnostics.CodeAnalysis;
using Tarvenor.Ui.Framework;
using BarColor = Tarvenor.Ui.Widgets.ProgressBars.UiGenericProgressBar.Color;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>The looks that an offer can ask for by name.</summary>
static class UiPaymentOfferColorSchemes
{
    /// <summary>
    /// Must remain a key of s_schemes, because UiPaymentOfferEntryTheme falls back to it without
    /// checking the result.
    /// </summary>
    public const string PAYMENT_DEFAULT_THEME_NAME = "default";

    /// <summary>
    /// Cards that ask for the same name share one instance, so the looks that a scheme caches on
    /// first use are built once. Keys are case-sensitive: "epic" is found, "Epic" is not. Entries
    /// without a fourth argument, such as "forge", have no event banner.
    /// </summary>
    static readonly Dictionary<string, UiPaymentOfferColorScheme> s_schemes = new()
    {
        [PAYMENT_DEFAULT_THEME_NAME] = new(Theme.Accents["Ankh"], "reward/price_4"),
        ["builder"] = new(Theme.Accents["Brick"], "action/m_buildingCreate", BarColor.Orange, "under_construction"),
        ["warlord"] = new(Theme.Accents["Hostile"], "action/m_inventoryCategoryWar", BarColor.Enemy, "offensive_fury"),
        ["hunter"] = new(Theme.Accents["Stamina"], "action/m_watchtowerModeMonsters", BarColor.Green, "hunt_beasts"),
        ["guardian"] = new(Theme.Accents["Legendary"], "item/guardian_xp", BarColor.Vip, "divine_assistance"),
        ["forge"] = new(Theme.Accents["CraftingTome"], "action/m_craftingBook", BarColor.Blue),
        ["vip"] = new(Theme.Accents["Gold"], "item/activate_vip_mode", BarColor.Vip, "plundering_prosperity"),
        ["common"] = new(Theme.Accents["Common"], "item/chest_common", BarColor.Blue),
        ["epic"] = new(Theme.Accents["Epic"], "item/chest_epic", BarColor.Purple),
        ["legendary"] = new(Theme.Accents["Legendary"], "item/chest_legendary", BarColor.Vip),
    };

    /// <summary>
    /// An unknown name gives false and a null scheme.
    /// </summary>
    public static bool GetByName(string name, [NotNullWhen(true)] out UiPaymentOfferColorScheme? scheme) => s_schemes.TryGetValue(name, out scheme);
}
