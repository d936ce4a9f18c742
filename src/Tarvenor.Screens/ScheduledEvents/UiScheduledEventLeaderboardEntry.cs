using Tarvenor.Model.ScheduledEvents;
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
        if (Index == -1) return;
        var (list, events) = (Leaderboard, Data.ScheduledEventDataProvider);
        UiPlayerInfo player;
        long score;
        int rank;
        if (list.IsHistoryLeaderboard) events.GetHistoryLeaderboardData(list.SelectedHistoryStartTime, list.League, Index, out player, out score, out rank);
        else events.GetLeaderBoardEntryData(list.Stage, list.League, Index, out player, out score, out rank);
        m_genericLeaderboardEntry.SetData(player, rank, score);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_genericLeaderboardEntry.OnBeforeOpenPlayerProfile = OnBeforeOpenPlayerProfile;
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        NotifyDirty(delayedUpdate: false);
    }

    /// <summary>Stores the state of the leaderboard, so that the back button of the profile returns to it.</summary>
    void OnBeforeOpenPlayerProfile()
    {
        if (List.LocalContext is not ScheduledEventContext context) return;
        (context.m_leagueToShow, context.m_stageToShow) = (Leaderboard.League, Leaderboard.Stage);
        context.m_tabToShow = Leaderboard.IsHistoryLeaderboard ? ScheduledEventTabType.History : ScheduledEventTabType.LeaderBoard;
        context.m_historyStartTimeToShow = Leaderboard.IsHistoryLeaderboard ? Leaderboard.SelectedHistoryStartTime : 0;
    }
}
