using System.Diagnostics.CodeAnalysis;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Ui.Screens.Payments;

/// The looks that an offer can ask for by name.
static class UiPaymentOfferColorSchemes
{
    public const string PAYMENT_DEFAULT_THEME_NAME = "default";

    static readonly Dictionary<string, UiPaymentOfferColorScheme> s_schemes = new()
    {
        [PAYMENT_DEFAULT_THEME_NAME] = new(Theme.Accents["Ankh"], "reward/price_4"),
        ["builder"] = new(Theme.Accents["Brick"], "action/m_buildingCreate"),
        ["warlord"] = new(Theme.Accents["Hostile"], "action/m_inventoryCategoryWar"),
        ["hunter"] = new(Theme.Accents["Stamina"], "action/m_watchtowerModeMonsters"),
        ["guardian"] = new(Theme.Accents["Legendary"], "item/guardian_xp"),
        ["forge"] = new(Theme.Accents["CraftingTome"], "action/m_craftingBook"),
        ["vip"] = new(Theme.Accents["Gold"], "item/activate_vip_mode"),
        ["common"] = new(Theme.Accents["Common"], "item/chest_common"),
        ["epic"] = new(Theme.Accents["Epic"], "item/chest_epic"),
        ["legendary"] = new(Theme.Accents["Legendary"], "item/chest_legendary"),
    };

    public static bool GetByName(string name, [NotNullWhen(true)] out UiPaymentOfferColorScheme? scheme) => s_schemes.TryGetValue(name, out scheme);
}
