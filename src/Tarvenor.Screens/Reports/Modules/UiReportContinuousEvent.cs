/*
 * Supplies what UiReportEvent leaves open. The base calls FetchData at each content update, which
 * reads the result, fills card and texts and returns the data, from which the base takes the
 * rewards. A click later uses the id from the same m_eventData.
 */
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.ContinuousEvents;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>The result of a continuous event in which the player reached a tier.</summary>
public sealed class UiReportContinuousEvent : UiReportEvent
{
    ReportContinuousEventData m_eventData = new();

    [Authored] public UiContinuousEvent m_event;

    [Inject] public UiGoToContinuousEventSignal GoToEventSignal { get; set; }

    protected override ReportEventData FetchData()
    {
        ReportData.GetContinuousEventData(ReportId, ref m_eventData);
        // A missing list counts as 0. The text names the number only from two rewards on.
        int count = m_eventData.rewards?.Count ?? 0;
        // Without a valid id the card is not initialized, but the headline and rewards are still
        // filled.
        if (m_eventData.id.IsValid) m_event.Initialize(m_eventData.id, m_eventData.achievedPoints, showsKind: true);
        m_headline.Value = UiTextTools.Fill("base.events.tier_completed", m_eventData.reachedTier);
        m_rewardsText.Value = count > 1 ? UiTextTools.Fill("base.events.rewards_unlocked", count) : UiTextTools.Localize("base.events.reward_unlocked");
        return m_eventData;
    }

    protected override void GoToEvent() => GoToEventSignal.Dispatch(m_eventData.id);
}
