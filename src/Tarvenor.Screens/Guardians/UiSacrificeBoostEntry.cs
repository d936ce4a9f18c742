/*
 * Displays one boost value with its icon, names and running time. Init fills the row and may be
 * called again for another boost; the tooltip key that it stores is read by the click handler set
 * on the first frame.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Modifiers;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>One boost of a sacrificed guardian, and how long it lasts.</summary>
public sealed class UiSacrificeBoostEntry : UiListEntry
{
    [Authored] public UiIcon m_icon;
    [Authored] public Text m_modifierName, m_effect, m_value;
    [Authored] public UiModifiersProgress m_progress;
    [Authored] public UiButton m_btToolTip;

    string m_toolTipKey = "";

    public void Init(bool isPercentage, float value, string skillId, UiModifierTarget target, long expiresAt)
    {
        m_icon.SetGuardianSkill(skillId);
        m_modifierName.Value = UiTextTools.GetGuardianSkill(skillId);
        m_effect.Value = UiTextTools.GetModifierTargetName(target);
        // The flag selects both the format and the meaning of the value: a relative share or an
        // absolute amount.
        m_value.Value = isPercentage
            ? UiTextTools.FormatModifierTargetRelativeBonus(value, target)
            : UiTextTools.FormatModifierTargetAbsoluteBonus(value, target, shortFormat: true);
        m_progress.ExpiresAt = expiresAt;
        // The flag is turned round here, so a percentage boost passes false.
        m_toolTipKey = UiTextTools.GetModifierLocaKey(target, !isPercentage);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The handler reads the field at the moment of the click, so a later Init needs no new
        // handler.
        m_btToolTip.SetClickCallback(_ =>
        {
            ToolTip?.Open(m_toolTipKey);
            return true;
        });
    }
}
