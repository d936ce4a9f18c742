/*
 * Counts the leagues for the current selection, keeps SelectedLeague within that count and shows
 * one tab for each.
 */
using Tarvenor.Model.ScheduledEvents;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The leagues of the selected stage, of the whole event, or of a past run.</summary>
public sealed class UiScheduledEventLeagueTabList : UiScheduledEventTabList
{
    int LeagueCount
    {
        get
        {
            var events = Data.ScheduledEventDataProvider;
            // A selected stage equal to GetStageCount() means the total ranking: with 3 stages, 0
            // to 2 are stages and 3 is the total.
            return ViewModel.SelectedTab == ScheduledEventTabType.History ? events.GetLeagueCountForHistory(ViewModel.SelectedHistoryStartTime)
                : ViewModel.SelectedStage == events.GetStageCount() ? events.GetLeagueCount()
                : events.GetLeagueCount(ViewModel.SelectedStage);
        }
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int count = LeagueCount;
        // With 3 leagues a selected 4 becomes 2; with none it becomes 0.
        ViewModel.SelectedLeague = Math.Min(ViewModel.SelectedLeague, Math.Max(0, count - 1));
        Show(count, ViewModel.SelectedLeague);
    }
}
