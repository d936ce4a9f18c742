/*
 * Shows the player's own standing for the selected stage or the whole event, or a notice while the
 * stage has no ranking yet. A click on the rank info selects the player's league and starts a
 * search for his row. The rows of that league may arrive later, so m_looksForOwnRank stays set and
 * UpdateContent calls ScrollToOwnRank again until they are there or another league is selected.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;
using static Tarvenor.Ui.Screens.ScheduledEvents.UiScheduledEventRankElement;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The leaderboard of the selected stage and league, with a button that scrolls to the player's own rank.</summary>
public sealed class UiScheduledEventContentLeaderboard : UiScheduledEventView
{
    /// <summary>
    /// Rows left visible above the player's own: index 10 scrolls to 8, and index 1 is clamped to
    /// 0.
    /// </summary>
    const int SCROLL_TO_OWN_OFFSET = 2;

    /// <summary>The player has asked for his own rank, whose league may have to be loaded first.</summary>
    bool m_looksForOwnRank;

    /// <summary>Has a border in the league's colour.</summary>
    [Authored] public Plate m_selectedLeagueBackground;
    [Authored] public SceneObject m_ranking, m_noRanking;
    [Authored] public UiScheduledEventRankInfo m_rankInfo;
    [Authored] public UiScrollToListIndex m_scrollToListIndex;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var events = Data.ScheduledEventDataProvider;
        int stage = ViewModel.SelectedStage, league = events.GetLeague();
        // A negative stage means that nothing is selected, and the view is left as it is.
        if (stage < 0) return;
        // The index after the last stage stands for the whole event. With five stages, 0 to 4 are
        // stages and 5 is the total, which is treated as having a ranking at any time.
        bool isTotal = stage == events.GetStageCount();
        bool exists = isTotal || events.IsEnded() || events.GetCurrentStageIndex() >= stage;
        m_ranking.SetActive(exists);
        m_noRanking.SetActive(!exists);
        if (!exists) return;
        m_selectedLeagueBackground.Look = Looks.AccentCard(UiGfx.GetScheduledEventLeagueTableColor(ViewModel.SelectedLeague));
        if (isTotal) m_rankInfo.SetData(league, events.GetCurrentMilestonePoints(league), events.GetOwnTotalLeaderBoardRank(), RankType.Total);
        else m_rankInfo.SetData(league, events.GetCurrentMilestonePoints(stage, league), events.GetOwnLeaderBoardRank(stage, league), RankType.Stage);
        if (m_looksForOwnRank) ScrollToOwnRank();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_rankInfo.ClickHandler = OnGoToOwnRankClick;
    }

    protected override void RemoveListeners()
    {
        // Drops a pending search, so that it does not scroll the list when the view is next shown.
        m_looksForOwnRank = false;
        base.RemoveListeners();
    }

    bool OnGoToOwnRankClick(UiButton button)
    {
        // Without a rank there is no row to go to, so the selected league stays as it is and no
        // search starts.
        if (GetOwnRankIndex() < 0) return false;
        ViewModel.SelectedLeague = Data.ScheduledEventDataProvider.GetLeague();
        // Set before the first attempt, because ScrollToOwnRank clears it on success. Set
        // afterwards, it would leave a finished search pending.
        m_looksForOwnRank = true;
        ScrollToOwnRank();
        return true;
    }

    int GetOwnRankIndex()
    {
        var events = Data.ScheduledEventDataProvider;
        int stage = ViewModel.SelectedStage;
        return stage == events.GetStageCount() ? events.GetOwnTotalLeaderBoardRankIndex() : events.GetOwnLeaderBoardRankIndex(stage, events.GetLeague());
    }

    /// <summary>Waits until the rows of the player's league are there.</summary>
    void ScrollToOwnRank()
    {
        var events = Data.ScheduledEventDataProvider;
        int league = events.GetLeague(), index = GetOwnRankIndex();
        // Row 20 exists once the list has at least 21 entries. Until then the flag stays set, and
        // the next UpdateContent tries again. If another league has been selected meanwhile, the
        // search ends without scrolling.
        if (ViewModel.SelectedLeague == league && events.GetLeaderBoardEntryCount(ViewModel.SelectedStage, league) <= index) return;
        m_looksForOwnRank = false;
        if (ViewModel.SelectedLeague == league) m_scrollToListIndex.ScrollToDelayed(Math.Max(0, index - SCROLL_TO_OWN_OFFSET));
    }
}
