/*
 * Draws one row from the UiVipFeatureListEntryData at its index. New data triggers an immediate
 * update, which sets icon, name and signs and then lets ShowValue pick between a number and a
 * text. Whether the row is in the list with locked bonuses decides which signs can appear: the
 * lock there, the new and improved signs in the other list.
 */
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>A bonus of a VIP level, and whether it is new, larger than before, or still to come.</summary>
public sealed class UiVipFeatureEntry : UiPooledListEntry<UiVipFeatureListEntryData>
{
    const string LOCA_KEY_UNLOCKED = "base.vip.unlocked_bonus";
    const float ICON_OPACITY_LOCKED = 0.4f, ICON_OPACITY_UNLOCKED = 1;

    [Authored] public UiIcon m_icon;
    [Authored] public CanvasGroup m_iconCanvasGroup;
    [Authored] public Text m_modifierName;
    [Authored] public UiModifierValue m_modifierValue;
    /// <summary>For bonuses that are no number.</summary>
    [Authored] public Text m_specialModifierValue;
    [Authored] public SceneObject m_signs, m_lockedIndicator, m_improvementIndicator, m_newIndicator;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Without data for its index, the row keeps what it showed before.
        if (GetEntryData(Index) is not { } data) return;
        var modifier = data.m_modifier;
        bool isLocked = data.m_showLockedEntries && modifier.FeatureState == VipFeatureState.Locked;
        m_icon.SetModifier(modifier.ModifierTarget);
        m_iconCanvasGroup.Alpha = isLocked ? ICON_OPACITY_LOCKED : ICON_OPACITY_UNLOCKED;
        m_modifierName.Value = UiTextTools.GetModifierTargetName(modifier.ModifierTarget);
        m_modifierName.Color = isLocked ? Theme.Mist400 : Theme.Sand100;
        // Follows the whole list, not this row, so a row without a sign of its own can still have
        // the area active and line up with the others.
        m_signs.SetActive(data.m_hasSigns);
        m_lockedIndicator.SetActive(isLocked);
        m_improvementIndicator.SetActive(!data.m_showLockedEntries && modifier.FeatureState == VipFeatureState.Improved);
        m_newIndicator.SetActive(!data.m_showLockedEntries && modifier.FeatureState == VipFeatureState.New);
        ShowValue(modifier, isLocked);
    }

    protected override void OnDataChanged() => NotifyDirty(delayedUpdate: false);

    /// <summary>
    /// Returns the text for a bonus that m_modifierValue should not show, or null if it should. The
    /// trade fee is checked first and gets its absolute bonus as text when fees are not
    /// percentages; modifiers that unlock something get a fixed word.
    /// </summary>
    static string? SpecialValue(VipModifier modifier)
    {
        if (modifier.ModifierTarget == UiModifierTarget.TradeFee && !Data.FeatureFlagDataProvider.IsTradeFeeInPercentage())
            return UiTextTools.FormatModifierTargetRelativeBonus(modifier.AbsoluteBonus, modifier.ModifierTarget);
        return Data.ModifierDataProvider.IsUnlockModifier(modifier.ModifierTarget) ? UiTextTools.Localize(LOCA_KEY_UNLOCKED) : null;
    }

    /// <summary>
    /// At most one of the two values is visible, and neither in a locked row. Both are still
    /// written, so nothing from earlier data remains in a reused row.
    /// </summary>
    void ShowValue(VipModifier modifier, bool isLocked)
    {
        string? special = SpecialValue(modifier);
        m_specialModifierValue.SceneObject.SetActive(!isLocked && special != null);
        m_modifierValue.SceneObject.SetActive(!isLocked && special == null);
        m_specialModifierValue.Value = special ?? "";
        // The relative bonus is passed as a factor: 0.25 becomes 1.25, and no bonus becomes 1.
        m_modifierValue.Set(modifier.ModifierTarget, 1 + modifier.RelativeBonus, modifier.AbsoluteBonus);
    }
}
