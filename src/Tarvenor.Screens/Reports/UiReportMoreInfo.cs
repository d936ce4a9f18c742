/*
 * Swaps the report's content for a scroll area with further modules, and back again. Toggle
 * chooses between Open and Close; Open switches the objects and marks the view dirty, and
 * UpdateContent then adds the modules for the stored mode. Whether the panel is open is read from
 * the active state of m_scrollParent, so a step that depends on IsOpen has to come after the
 * SetActive call.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>Shows further modules instead of the report. The dialog's back button returns to the report.</summary>
public sealed class UiReportMoreInfo : UiReportView
{
    public enum Mode
    {
        MoreInfo = 0,
        Modifiers = 1,
        Participants = 2,
    }

    [Authored] public SceneObject m_scrollParent;
    /// <summary>The content that the panel replaces.</summary>
    [Authored] public SceneObject m_report;
    [Authored] public UiResetScrollbar m_scrollerResetter;
    [Authored] public UiDialog m_dialog;
    [Authored] public UiReportModuleInstance m_modules;
    /// <summary>Those that open the panel, by mode.</summary>
    [Authored] public UiButton[] m_buttons;

    /// <summary>
    /// Keeps its last value after Close, so it means something only together with IsOpen.
    /// </summary>
    Mode m_mode;

    public bool IsOpen => m_scrollParent.ActiveSelf;

    /// <summary>A second click on the same button closes the panel.</summary>
    public bool Toggle(long reportId, Mode mode)
    {
        if (IsOpen && mode == m_mode) Close();
        else Open(reportId, mode);
        return true;
    }

    public void Open(long reportId, Mode mode)
    {
        // Clears the modules of a mode that is still open; does nothing if the panel is closed.
        Close();
        m_mode = mode;
        ReportId = m_modules.ReportId = reportId;
        m_scrollParent.SetActive(true);
        m_report.SetActive(false);
        m_dialog.EnableBackButton(OnBack, useBackImage: false);
        MarkOpenMode();
        // Needed although setting ReportId may notify too: the setter ignores an unchanged id, as
        // when only the mode changes.
        NotifyDirty();
    }

    public void Close()
    {
        if (!IsOpen) return;
        m_modules.RemoveAllModules();
        m_dialog.EnableBackButton(null, useBackImage: false);
        m_scrollParent.SetActive(false);
        m_report.SetActive(true);
        MarkOpenMode();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (!IsOpen) return;
        m_modules.RemoveAllModules();
        bool attackersFirst = ReportData.IsAttackReport(ReportId);
        // Modifiers gets its one module alone, Participants only the breakdown, and MoreInfo the
        // parties' details followed by the breakdown.
        if (m_mode == Mode.Modifiers) m_modules.AddModule(ModuleType.Modifiers);
        if (m_mode == Mode.MoreInfo) m_modules.AddModule(ModuleType.PartiesDetails);
        if (m_mode != Mode.Modifiers) m_modules.AddParticipantBreakdown(attackersFirst);
        m_scrollerResetter.ResetDelayed();
    }

    void MarkOpenMode()
    {
        // The index is the numeric Mode, so m_buttons must be in the order of the enum: with
        // Participants open, m_buttons[2] turns dark blue and the others light blue.
        for (int mode = 0; mode < m_buttons.Length; mode++)
            m_buttons[mode].Get<ButtonPart>()!.Kind = IsOpen && mode == (int)m_mode ? ButtonKind.DarkBlue : ButtonKind.LightBlue;
    }

    bool OnBack(UiButton button)
    {
        Close();
        return false;
    }
}
