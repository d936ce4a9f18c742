namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// <summary>The headline for returned gatherers and for goods from another player.</summary>
public sealed class UiReportTypeFarming : UiReportOverview
{
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_headline.Value = ReportTexts.Get(Type == UiMailType.TradeReport ? "TRADE_RECEIVED"
            : ReportData.IsPositiveReport(ReportId) ? "EXPEDITION_SUCCESS" : "EXPEDITION_FAILED");
    }
}
