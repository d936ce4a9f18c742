namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// <summary>The headline for returned gatherers and for goods from another player.</summary>
public sealed class UiReportTypeFarming : UiReportOverview
{
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_headline.Value = Type == UiMailType.TradeReport ? ReportTexts.Get("TRADE_RECEIVED")
            : !ReportData.IsPositiveReport(ReportId) ? ReportTexts.Get("EXPEDITION_FAILED")
            : ReportData.GetResourceAmount(ReportId, 0) > 0 ? ReportTexts.Get("EXPEDITION_SUCCESS")
            : ReportData.GetSubject(ReportId);          // they came back with nothing
    }
}
