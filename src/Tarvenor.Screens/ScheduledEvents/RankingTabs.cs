/*
 * Builds the rewards, leaderboard and history tabs of the event's screen. Each Fill method adds
 * its strip of tabs, lets Columns lay out the leagues and an empty card, the board, and then fills
 * the board with reward rows or players. Leaderboard and history also get a message from None and
 * a component that knows both the message and the columns, for the cases without and with entries.
 * RankRewards also serves the teaser in EventTab.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Leaderboards;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Builds the tabs with one page per league: the leagues on the left, and the contents of the selected one on the right.</summary>
static class RankingTabs
{
    const float LEAGUES = 528, REWARD = 40, RANKS = 200;

    public static void FillRewards(SceneObject tab)
    {
        // Set for the rewards and the leaderboard. EventTab builds the same strip without it.
        tab.EventTabs<UiScheduledEventStageTabList, UiScheduledEventStageTabEntry>().m_includeTotalTab = true;
        var (_, board) = Columns(tab);
        board.RankRewards();
    }

    public static void FillLeaderboard(SceneObject tab)
    {
        tab.EventTabs<UiScheduledEventStageTabList, UiScheduledEventStageTabEntry>().m_includeTotalTab = true;
        var none = None(tab, "base.scheduled_event.no_ranking");
        var (left, board) = Columns(tab);
        left.Space();
        // Columns has already put the leagues into this column, so the player's rank comes after
        // them.
        var info = left.RankInfo();
        var list = Players(board);
        tab.Add<UiScheduledEventContentLeaderboard>(content =>
        {
            content.m_selectedLeagueBackground = board.Get<Plate>()!;
            // The parent of the left column is the box around both columns, so hiding it hides the
            // leagues and the board together.
            content.m_ranking = left.Transform.Parent!.SceneObject;
            content.m_noRanking = none;
            content.m_rankInfo = info;
            // Goes up from the list to the scroll view around it. Inactive parents are searched
            // too, so it is found even while the tab is switched off.
            content.m_scrollToListIndex = board.Add<UiScrollToListIndex>(s =>
                (s.m_list, s.m_scrollRect) = (list, list.GetInParents<ScrollView>(inactive: true)!));
        });
    }

    public static void FillHistory(SceneObject tab)
    {
        var runs = tab.EventTabs<UiScheduledEventHistoryTabList, UiScheduledEventHistoryTabEntry>();
        var none = None(tab, "base.scheduled_event.no_history");
        var (left, board) = Columns(tab);
        // The list is not passed on, because the history has no field for it, unlike the
        // leaderboard, which scrolls its list to a row.
        Players(board);
        tab.Add<UiScheduledEventContentHistory>(content =>
        {
            content.m_selectedLeagueBackground = board.Get<Plate>()!;
            content.m_history = left.Transform.Parent!.SceneObject;
            content.m_noHistory = none;
        });
    }

    /// <summary>The rewards of the ranks. A teaser shows only the highest ranks.</summary>
    public static UiScheduledEventStageRewardList RankRewards(this SceneObject place, bool isTeaser = false)
    {
        var rows = place.Scroll(Theme.Tight);
        // The one row built here is handed to the list below as its entry.
        var row = rows.Row(Theme.Row72, "Ranks").SceneObject;
        row.Sign(Sign.Trophy, Theme.Gold400);
        var ranks = row.Text("", Theme.Heading, name: "Ranks");
        ranks.SceneObject.Sized(width: RANKS);
        var loot = row.LootList(REWARD);
        var entry = row.Add<UiScheduledEventStageRewardEntry>(e => (e.m_tier, e.m_possibleLootList) = (ranks, loot));
        return rows.Add<UiScheduledEventStageRewardList>(list =>
        {
            list.m_entry = entry;
            list.m_useAsTeaserList = isTeaser;
            // In the rewards tab the place is the board, a card whose plate the list may use. The
            // teaser stands in a plain column and passes null.
            list.m_optionalBackground = isTeaser ? null : place.Get<Plate>();
            list.m_resetScrollbar = rows.Add<UiResetScrollbar>(r => r.m_target = rows.GetInParents<ScrollView>(inactive: true)!);
        });
    }

    static (SceneObject Left, SceneObject Board) Columns(SceneObject tab)
    {
        var columns = tab.Box("Columns").Flexible(1, 1);
        columns.Add<HorizontalLayout>(l => l.Spacing = Theme.Pad);
        var left = columns.Column(name: "League").Sized(width: LEAGUES);
        left.Leagues();
        return (left, columns.Card().Flexible());
    }

    /// <summary>
    /// The event's entry is added to a general ranked row and keeps a reference to it, so both work
    /// on the same row.
    /// </summary>
    static UiScheduledEventLeaderboardList Players(SceneObject board) => board.PooledList<UiScheduledEventLeaderboardList>(rows =>
    {
        var ranked = rows.RankedRow();
        return ranked.Add<UiScheduledEventLeaderboardEntry>(entry => entry.m_genericLeaderboardEntry = ranked);
    });

    static SceneObject None(SceneObject tab, string key) => tab.Empty("action/m_scheduledEventLeaderBoard", UiTextTools.Localize(key));
}
