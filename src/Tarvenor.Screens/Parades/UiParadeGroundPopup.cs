/*
 * Explains the statistic named by the popup context: its type chooses one of three lists, and its
 * target chooses the numbers. `UpdateContent` shows the matching list, sets the headline and icon,
 * and fills that list from the shared view model. It only reads the model and starts no
 * recalculation itself, so the popup shows the numbers of the last one.
 * `GetTotalStatByModifierTarget` also serves the army's statistics, which keeps a stat and its
 * explanation equal.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Ui.Screens.Parades.ParadeGroundPopupContext;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>Explains one number of the army's statistics: a bonus by its sources, a total by its parts, or the room for fortifications.</summary>
public sealed class UiParadeGroundPopup : UiParadeGroundView
{
    const string LOCA_KEY_MAX_FORTIFICATIONS = "base.parade.stat_max_fortifications";
    const string LOCA_KEY_ELEMENTAL_DAMAGE = "base.parade.total_stat_elemental_damage";
    const string LOCA_KEY_ELEMENTAL_PROTECTION = "base.parade.stat_elemental_protection";

    [Authored] public Text m_headline;
    [Authored] public Image m_elementalIcon;
    [Authored] public UiParadeGroundPopupGenericList m_genericList;
    [Authored] public SceneObject m_maxFortificationsList;
    [Authored] public Text[] m_maxFortificationsTexts = [];
    [Authored] public SceneObject m_totalStatsList;
    [Authored] public Text m_statSumText;
    [Authored] public Text m_modifierSumText;
    /// <summary>Hidden while no guardian defends the city.</summary>
    [Authored] public StatPart m_guardianStat;
    [Authored] public Text m_totalStatText;

    /// <summary>Returns 0 for a target that has no total.</summary>
    public static float GetTotalStatByModifierTarget(UiParadeGroundViewModel army, UiModifierTarget target, bool excludeModifier) => target switch
    {
        UiModifierTarget.TroopFieldDamage => army.GetTotalMainPhaseDamage(excludeModifier),
        UiModifierTarget.TroopDefense => army.GetTotalMainPhaseDefense(excludeModifier),
        UiModifierTarget.FortificationDamage => army.GetTotalSiegePhaseDamage(excludeModifier),
        UiModifierTarget.FortificationDefense => army.GetTotalSiegePhaseDefense(excludeModifier),
        _ => UiParadeGroundViewModel.IsElementalDamage(target) ? army.GetTotalMainPhaseElementalDamage(excludeModifier) : 0,
    };

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // With any other context, or none, the popup keeps the content it has.
        if (LocalContext is not ParadeGroundPopupContext { m_popupType: var type, m_modifierTarget: var target }) return;
        // Both kinds of bonus share the generic list; they differ only in how it is filled below.
        m_genericList.m_frame.SetActive(type is PopupType.RelativeModifier or PopupType.ElementalProtection);
        m_maxFortificationsList.SetActive(type == PopupType.MaxFortifications);
        m_totalStatsList.SetActive(type == PopupType.TotalStats);
        m_headline.Value = Headline(type, target);
        // `Invalid` is the elemental total of a city whose guardian gives no element, so it needs
        // the elemental icon as well.
        bool isElemental = type == PopupType.TotalStats && (target == UiModifierTarget.Invalid || UiParadeGroundViewModel.IsElementalDamage(target));
        // The parent is switched, so whatever else it holds appears and disappears with the icon.
        m_elementalIcon.Transform.Parent!.SceneObject.SetActive(isElemental);
        m_elementalIcon.Sprite = UiGfx.GetElementalDamageSprite(ViewModel.GetGuardianElementalType());

        if (type == PopupType.RelativeModifier) m_genericList.FillRelativeModifier(ViewModel, target);
        else if (type == PopupType.ElementalProtection) m_genericList.FillElementalProtection(ViewModel);
        else if (type == PopupType.TotalStats) ShowTotal(target);
        else foreach (var text in m_maxFortificationsTexts) text.Value = UiTextTools.FormatTroopAmount(ViewModel.GetMaxFortificationCount());
    }

    static string Headline(PopupType type, UiModifierTarget target) => type switch
    {
        PopupType.MaxFortifications => UiTextTools.Localize(LOCA_KEY_MAX_FORTIFICATIONS),
        PopupType.ElementalProtection => UiTextTools.Localize(LOCA_KEY_ELEMENTAL_PROTECTION),
        _ => target == UiModifierTarget.Invalid ? UiTextTools.Localize(LOCA_KEY_ELEMENTAL_DAMAGE) : UiTextTools.GetModifierTargetName(target),
    };

    /// <summary>
    /// Splits a total into three parts that add up to it. With a total of 1500, 1200 without the
    /// bonus and a guardian's share of 200, it shows 1000 for the troops or fortifications, 300 for
    /// the bonus and 200 for the guardian.
    /// </summary>
    void ShowTotal(UiModifierTarget target)
    {
        // Without an element only the bonus of elemental force can be shown. For a known element
        // `GetModifierSum` already includes it.
        float share = ViewModel.GetModifierSum(target == UiModifierTarget.Invalid ? UiModifierTarget.TroopElementalForce : target);
        float total = GetTotalStatByModifierTarget(ViewModel, target, excludeModifier: false), guardian = ViewModel.GetGuardianShare(target);
        float withoutBonus = GetTotalStatByModifierTarget(ViewModel, target, excludeModifier: true);
        // The guardian's share is part of `withoutBonus` and has a line of its own, so it is taken
        // out here to avoid counting it twice.
        m_statSumText.Value = UiTextTools.FormatAbsoluteStat(withoutBonus - guardian);
        // The amount is there, too, because the kinds of troops have bonuses of their own, to which this one is added.
        m_modifierSumText.Value = $"{UiTextTools.FormatAbsoluteStat(total - withoutBonus)} ({UiTextTools.FormatModifierTargetRelativeBonus(share, target)})";
        m_guardianStat.SceneObject.SetActive(guardian != 0);
        m_guardianStat.Show(UiTextTools.FormatAbsoluteStat(guardian));
        m_totalStatText.Value = UiTextTools.FormatAbsoluteStat(total);
    }
}
