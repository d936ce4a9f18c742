/*
 * Shows what the player achieved in a scheduled event, with a headline, an event entry and the
 * report's body text. FetchData reads the event data, fills the widgets from it and returns it to
 * the base class, and GoToEvent opens the events page.
 */
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.ScheduledEvents;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>A tier or rank that the player reached in a scheduled event or one of its stages.</summary>
public sealed class UiReportScheduledEvent : UiReportEvent
{
    /// <summary>
    /// Passed by ref on each fetch, so the provider can fill or replace it.
    /// </summary>
    ReportScheduledEventData m_eventData = new();

    [Authored] public UiScheduledEventAffairsEntry m_entry;

    protected override ReportEventData FetchData()
    {
        ReportData.GetScheduledEventData(ReportId, ref m_eventData);
        m_entry.SetData(uniqueId: 0, m_eventData.id, uniqueStageId: 0, m_eventData.stageId, m_eventData.league, m_eventData.achievedPoints, m_eventData.rank);
        // The rank is tested first: 0 gives the tier headline, whatever the stage. From rank 1 on,
        // stageId chooses between the whole event and one stage.
        m_headline.Value = m_eventData.rank < 1 ? ReportTexts.Fill("scheduledevent_tier_report_goldenheadline", m_eventData.reachedTier)
            : m_eventData.stageId == "" ? ReportTexts.Get("scheduledevent_completed_report_goldenheadline")
            : ReportTexts.Fill("scheduledevent_stage_report_goldenheadline", Data.ScheduledEventDataProvider.GetLocalizedStageName(m_eventData.stageId));
        m_rewardsText.Value = ReportData.GetBody(ReportId);
        return m_eventData;
    }

    protected override void GoToEvent() => DialogType.Affairs.OpenDialog(new AffairsContext(AffairsSubscreen.Events), closeOthers: true);
}
