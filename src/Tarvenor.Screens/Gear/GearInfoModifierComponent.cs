using Tarvenor.Model.Gear;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>One bonus of a piece of gear. It can be marked as better or worse than that of another piece.</summary>
public sealed class GearInfoModifierComponent : UiView
{
    [Authored] public Text m_name, m_value;
    [Authored] public UiStyleSwitcher m_cityOrBattleSwitcher, m_positiveNegativeSwitcher;

    public void SetContent(GuardianGearModifier modifier, float factor)
    {
        m_name.Value = GetModifierTargetName(modifier.Target);
        m_value.Value = FormatPercent(factor * 100, 2, UiValueForcePrefixType.NoPrefix, fixDigits: false);
        SetIsEconomyBoost(GameAssetDatabaseManager.IsModifierTargetCityModifier(modifier.Target));
    }

    public void SetIsEconomyBoost(bool isEconomyBoost) => m_cityOrBattleSwitcher.Selected = isEconomyBoost;
    public void SetModifierRating(UIRating rating) => m_positiveNegativeSwitcher.ShowRating(rating);
}
