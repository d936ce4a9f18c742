/*
 * Fills a row by its index. The owning list supplies the selection and decides whether player,
 * score and rank come from a past run or from the current event, and the generic entry displays
 * them.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Screens.Leaderboards;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>A row with a player in a leaderboard of the event.</summary>
public sealed class UiScheduledEventLeaderboardEntry : UiListEntry
{
    [Authored] public UiGenericLeaderboardEntry m_genericLeaderboardEntry;

    UiScheduledEventLeaderboardList Leaderboard => (UiScheduledEventLeaderboardList)List;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // At -1 the row stands for no entry, so there is nothing to look up.
        if (Index == -1) return;
        var (list, events) = (Leaderboard, Data.ScheduledEventDataProvider);
        UiPlayerInfo player;
        long score;
        int rank;
        if (list.IsHistoryLeaderboard) events.GetHistoryLeaderboardData(list.SelectedHistoryStartTime, list.League, Index, out player, out score, out rank);
        else events.GetLeaderBoardEntryData(list.Stage, list.League, Index, out player, out score, out rank);
        m_genericLeaderboardEntry.SetData(player, rank, score);
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        // Asks for the refresh without delay, because the row now stands for different data.
        NotifyDirty(delayedUpdate: false);
    }
}
