using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// A tier or a rank in a great event or in one of its stages.
public sealed class UiReportScheduledEvent : UiReportEvent
{
    ReportScheduledEventData m_eventData = new();

    protected override ReportEventData FetchData()
    {
        ReportData.GetScheduledEventData(ReportId, ref m_eventData);
        var events = Data.ScheduledEventDataProvider;
        m_name.Value = events.GetLocalizedEventName(m_eventData.id);
        m_headline.Value = m_eventData.rank < 1 ? ReportTexts.Fill("scheduledevent_tier_report_goldenheadline", m_eventData.reachedTier)
            : m_eventData.stageId == "" ? ReportTexts.Get("scheduledevent_completed_report_goldenheadline")
            : ReportTexts.Fill("scheduledevent_stage_report_goldenheadline", events.GetLocalizedStageName(m_eventData.stageId));
        m_rewardsText.Value = ReportData.GetBody(ReportId);
        return m_eventData;
    }

    protected override void GoToEvent()
    {
        SelectionModel.SelectedAffairsSubscreen = AffairsSubscreen.Events;
        DialogType.Affairs.OpenDialog(closeOthers: true);
    }
}
