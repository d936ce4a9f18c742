/*
 * Uses no report data: on waking it binds the button, and a click opens the overview of alliance
 * buildings and closes the other dialogs.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>A button that opens the alliance's buildings.</summary>
public sealed class UiReportAllianceBuildingsConstructed : UiReportView
{
    [Authored] public UiButton m_gotoButton;

    protected override void OnWake()
    {
        base.OnWake();
        m_gotoButton.SetClickCallback(static _ => DialogType.AllianceBuildingsOverview.OpenDialog(closeOthers: true));
    }
}
