/*
 * Fills one row with a bonus's name, icon, value range and kind, and offers a tooltip for it.
 * SetModifierRange remembers the target, and OpenToolTip reads it only when triggered, so a row
 * that is filled again explains its new bonus. The kind comes separately through
 * SetIsCityGuardianModifier, so a caller needs both calls to fill the row.
 */
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;
using static Tarvenor.Model.Gear.GuardianGearDefinitionData;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>One possible bonus of a plan, with the range in which its value will lie. Its tooltip explains the bonus.</summary>
public sealed class UiGuardianGearModifierRange : UiView
{
    UiModifierTarget m_modifierTarget;

    [Authored] public UiIcon m_icon;
    [Authored] public Text m_modifierName, m_descriptionText, m_rangeValues;
    [Authored] public UiButton m_btToolTip;

    public void SetModifierRange(ModifierRange range)
    {
        m_modifierTarget = range.ModifierTarget;
        m_modifierName.Value = UiTextTools.GetModifierTargetName(range.ModifierTarget);
        m_icon.SetModifier(range.ModifierTarget);
        m_rangeValues.Value = ModifierRow.Format(range, maxDecimals: 2);
    }

    public void SetIsCityGuardianModifier(bool isCityModifier) =>
        m_descriptionText.Value = UiTextTools.Localize(isCityModifier ? "base.guardians.city_guardian_skill" : "base.guardians.battle_guardian_skill");

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        TooltipTrigger.AddTo(m_btToolTip, OpenToolTip);
    }

    void OpenToolTip()
    {
        // The name of the enum member becomes part of both text keys, so renaming a member also
        // changes the texts looked up.
        if (m_modifierTarget != UiModifierTarget.Invalid)
            ToolTip?.Open($"enums.UiModifierTarget.{m_modifierTarget}", $"enums.UiModifierTargetDescription.{m_modifierTarget}", null, null, localize: true);
    }
}
