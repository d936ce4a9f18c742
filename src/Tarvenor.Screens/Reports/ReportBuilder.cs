/*
 * Assembles the report dialog from a summary panel and a second panel with more information, which
 * starts hidden. Report is the entry point: it creates the module definitions that both panels
 * share, then the two panels, and last the UiReport that ties them to the buttons in the foot.
 * Scroll, Modules and Button build the pieces that repeat.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Equipments;
using Tarvenor.Ui.Screens.Reports.Overviews;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>Builds the content of the report dialog.</summary>
static class ReportBuilder
{
    /// <param name="room">A column below the message's header. Its height is limited by the panel.</param>
    /// <param name="foot">The line with the dialog's buttons. Those of the report are inserted before them.</param>
    public static UiReport Report(this SceneObject room, SceneObject screen, SceneObject foot, UiDialog dialog)
    {
        // Comes first because the modules of both panels refer to it. The gear card is built on
        // the screen and not in the room.
        var definitions = room.Add<UiReportModuleDefinitions>(d => d.m_gearCard = screen.GearCard());
        // The modules go into the content, while the summary is the outer panel, which MoreInfo
        // receives as a whole.
        var content = Scroll(room, "Summary", out var summary, out var resetter);
        var moreInfo = MoreInfo(room, summary, dialog, definitions);
        return room.Add<UiReport>(report =>
        {
            report.m_scrollerResetter = resetter;
            // Added before the modules, so that the overviews precede them in the column.
            report.AddOverviews(content);
            report.m_modules = Modules(content, definitions);
            report.m_moreInfo = moreInfo;
            report.m_viewLossesButton = Button(foot, "button_losses");
            report.m_modifierButton = Button(foot, "button_modifiers");
            report.m_moreInfoButton = Button(foot, "button_more");
            // Set here and not in MoreInfo, because the buttons do not exist until now.
            moreInfo.m_buttons = [report.m_moreInfoButton, report.m_modifierButton, report.m_viewLossesButton];
        });
    }

    static UiReportMoreInfo MoreInfo(SceneObject room, SceneObject summary, UiDialog dialog, UiReportModuleDefinitions definitions)
    {
        var content = Scroll(room, "More", out var panel, out var resetter);
        // The dialog opens with the summary, and both panels share the same room.
        panel.SetActive(false);
        return room.Add<UiReportMoreInfo>(more =>
        {
            more.m_scrollParent = panel;
            more.m_report = summary;
            more.m_scrollerResetter = resetter;
            more.m_dialog = dialog;
            more.m_modules = Modules(content, definitions);
        });
    }

    static SceneObject Scroll(SceneObject room, string name, out SceneObject panel, out UiResetScrollbar resetter)
    {
        panel = room.Column(name: name).Flexible(height: 1);
        var content = panel.Scroll();
        // The search goes upwards from the content and also accepts inactive objects, so it does
        // not depend on the panel being visible.
        var scroll = content.GetInParents<ScrollView>(inactive: true)!;
        resetter = scroll.Add<UiResetScrollbar>(r => (r.m_target, r.m_resetOnEnable) = (scroll, false));         // the details lead back to the same lines
        return content;
    }

    /// <summary>
    /// Each panel gets its own instance, but the definitions are shared.
    /// </summary>
    static UiReportModuleInstance Modules(SceneObject content, UiReportModuleDefinitions definitions) =>
        content.Column(name: "Modules").Add<UiReportModuleInstance>(m => m.m_moduleDefinitions = definitions);

    static UiButton Button(SceneObject foot, string key) =>
        foot.Button(ButtonKind.LightBlue, ReportTexts.Get(key), height: Theme.FootButton).SceneObject.Share().Add<UiButton>();
}
