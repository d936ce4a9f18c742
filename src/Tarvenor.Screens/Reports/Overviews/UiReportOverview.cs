namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// Says at a glance what happened. The subclasses have headlines of their own for one family of reports.
public class UiReportOverview : UiReportMailValues
{
    [Authored] public Text m_headline;
}
