/*
 * Shows one skill slot in one of three states: filled, empty or invisible. Each state starts with
 * Show, which resets what an earlier state left behind, so an entry can be refilled. SetData then
 * adds icon, name and value, and remembers the key that the tooltip opens with.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Hud.SmallWidgets;

/// <summary>The bonus that a guardian's skill gives in a battle, with a tooltip.</summary>
public sealed class UiGuardianBattleSkillEntry : UiListEntry
{
    string m_lastModifierTargetKey = "";

    [Authored] public RowPart m_row;
    [Authored] public CanvasGroup m_fading;
    [Authored] public UiIcon m_icon;
    [Authored] public Text m_name, m_value;
    [Authored] public UiButton m_button;

    public void SetData(bool isAbsoluteBonus, float absoluteBonus, float relativeBonus, UiModifierTarget target, bool isLocked)
    {
        // Must come first, because it clears both texts and reopens a row that was closed by a
        // lock.
        Show(hasSkill: true, isVisible: true);
        m_icon.SetModifier(target);
        m_name.Value = UiTextTools.GetModifierTargetName(target);
        m_value.Value = UiTextTools.FormatModifierValueWithForcedPrefixForZero(isAbsoluteBonus, absoluteBonus, relativeBonus, target, shortFormat: true);
        m_value.Color = Theme.Positive;
        m_lastModifierTargetKey = UiTextTools.GetModifierLocaKey(target, isAbsoluteBonus);
        // Must come after the colour is set, because a lock replaces the positive colour with
        // grey.
        if (isLocked) SetLocked();
    }

    /// <summary>Greys the entry out. The tooltip still works.</summary>
    public void SetLocked() => (m_row.Closed, m_value.Color) = (true, Theme.Mist400);
    /// <summary>Shows an empty slot.</summary>
    public void SetEmpty() => Show(hasSkill: false, isVisible: true);
    /// <summary>Shows nothing, but takes its place in the grid.</summary>
    public void SetInvisible() => Show(hasSkill: false, isVisible: false);

    /// <summary>
    /// Reads the key when the tooltip opens, so one trigger is enough however often SetData changes
    /// the skill.
    /// </summary>
    public void ShowToolTip() => ToolTip?.Open(m_lastModifierTargetKey);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        TooltipTrigger.AddTo(m_button, ShowToolTip);
    }

    /// <summary>
    /// Filled is opaque and open, empty is opaque and closed, invisible has opacity 0 and is
    /// closed. The object itself stays active, which keeps its grid cell.
    /// </summary>
    void Show(bool hasSkill, bool isVisible)
    {
        (m_fading.Alpha, m_row.Closed) = (isVisible ? 1 : 0, !hasSkill);
        m_button.SetInteractable(hasSkill);
        // Hidden without a skill, as the icon would otherwise still show the previous modifier.
        m_icon.SceneObject.SetActive(hasSkill);
        m_name.Value = m_value.Value = "";
    }
}
