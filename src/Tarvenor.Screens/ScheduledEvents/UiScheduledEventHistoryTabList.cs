/*
 * Reloads the past runs on each update and shows one tab for each. The selection is kept as a
 * start time, so it still points to the same run when positions shift.
 */
using Tarvenor.Model.ScheduledEvents;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The past runs of the event, the oldest first.</summary>
public sealed class UiScheduledEventHistoryTabList : UiScheduledEventTabList
{
    readonly List<Timeframe> m_timeframesBuffer = new(10);

    public Timeframe? GetTimeframe(int index) => index >= 0 && index < m_timeframesBuffer.Count ? m_timeframesBuffer[index] : null;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        Data.ScheduledEventDataProvider.GetHistoryTimeFrames(m_timeframesBuffer);
        int selected = m_timeframesBuffer.FindIndex(run => run.StartTime == ViewModel.SelectedHistoryStartTime);
        // An unknown start time selects the first run, or 0 if there are none, which the
        // leaderboard list treats as nothing to request.
        if (selected < 0)
        {
            selected = 0;
            ViewModel.SelectedHistoryStartTime = GetTimeframe(0)?.StartTime ?? 0;
        }
        Show(m_timeframesBuffer.Count, selected);
    }
}
