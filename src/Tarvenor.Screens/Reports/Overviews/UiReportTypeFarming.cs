namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// Gatherers have come home, or goods from an ally.
public sealed class UiReportTypeFarming : UiReportOverview
{
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_headline.Value = ReportTexts.Get(Type == UiMailType.TradeReport ? "TRADE_RECEIVED"
            : ReportData.IsPositiveReport(ReportId) ? "EXPEDITION_SUCCESS" : "EXPEDITION_FAILED");
    }
}
