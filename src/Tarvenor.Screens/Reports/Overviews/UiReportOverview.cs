namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// <summary>The headline of a report. Subclasses have different headlines for one family of reports each.</summary>
public class UiReportOverview : UiReportMailValues
{
    [Authored] public Text m_headline;
}
