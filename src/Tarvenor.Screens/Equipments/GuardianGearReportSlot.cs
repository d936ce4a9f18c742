/*
 * Shows either a piece or an empty slot, which may carry a question mark. Both UpdateContent
 * overloads call Show for the common parts and then set what differs, namely the icon and the
 * alpha. Show also stores the piece, which a later click passes to the popup.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Transitions;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>One gear slot of a guardian in a report. A click on a piece opens its card. `ReportGearParts.ReportSlot` builds one.</summary>
public sealed class GuardianGearReportSlot : Component
{
    GuardianGear? m_gear;

    [Authored] public UiIcon m_slotIcon;
    [Authored] public GearIconComponent m_gearIcon;
    [Authored] public UiAlphaByGuardian m_alphaByGuardian;
    [Authored] public UiButton m_button;
    /// <summary>Shown for a slot that the spies have not seen.</summary>
    [Authored] public SceneObject m_questionMark;
    /// <summary>
    /// Without a popup the slot only displays its piece, and a click is reported as unhandled.
    /// </summary>
    [Authored] public UiGuardianGearOverlay? m_popup;

    public void UpdateContent(ReportGuardian guardian, GuardianGear piece, GuardianGearDefinitionData plan)
    {
        Show(piece, plan.Slot, showQuestionMark: false);
        m_gearIcon.UpdateContent(plan, isLocked: false);
        // Undoes the alpha that the overload for an empty slot may have set on the same object.
        m_alphaByGuardian.SetDefaultAlpha();
    }

    /// <summary>An empty slot.</summary>
    public void UpdateContent(ReportGuardian guardian, UiGuardianGearSlot slot, bool showQuestionMark)
    {
        Show(null, slot, showQuestionMark);
        m_alphaByGuardian.SetGuardian(guardian.type);
    }

    protected override void OnEnabled() => m_button.SetClickCallback(OnClick);
    /// <summary>
    /// The popup closes with the slot that may have opened it.
    /// </summary>
    protected override void OnDisabled() => m_popup?.ClosePopup();

    void Show(GuardianGear? piece, UiGuardianGearSlot slot, bool showQuestionMark)
    {
        m_gear = piece;
        // An empty slot takes no clicks; OnClick checks for the piece again before it opens
        // anything.
        m_button.SetInteractable(piece != null);
        m_slotIcon.SetCraftingBookSlot(slot);
        m_gearIcon.SceneObject.SetActive(piece != null);
        m_questionMark.SetActive(showQuestionMark);
    }

    bool OnClick(UiButton button)
    {
        if (m_gear == null || m_popup == null) return false;
        m_popup.Show(m_gear);
        return true;
    }
}
