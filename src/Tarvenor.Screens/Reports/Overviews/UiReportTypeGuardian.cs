using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// <summary>The headline of reports about a guardian. Its second line is the report's own text.</summary>
public sealed class UiReportTypeGuardian : UiReportOverview
{
    [Authored] public UiStyleSwitcher m_styleSwitcher;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_styleSwitcher.Disabled = !ReportData.IsPositiveReport(ReportId);
        m_headline.Value = ReportData.GetSubject(ReportId);
    }
}
