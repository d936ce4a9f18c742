using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;
using static Tarvenor.Ui.Screens.ScheduledEvents.UiScheduledEventRankElement;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// The leaderboard of the selected stage and league, with a button that scrolls to the player's own rank.
public sealed class UiScheduledEventContentLeaderboard : UiScheduledEventView
{
    const int SCROLL_TO_OWN_OFFSET = 2;

    /// Tinted in the league's colour.
    [Authored] public Plate m_selectedLeagueBackground;
    [Authored] public SceneObject m_ranking, m_noRanking;
    [Authored] public UiScheduledEventRankInfo m_rankInfo;
    [Authored] public UiScrollToListIndex m_scrollToListIndex;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var events = Data.ScheduledEventDataProvider;
        int stage = ViewModel.SelectedStage, league = events.GetLeague();
        if (stage < 0) return;
        bool isTotal = stage == events.GetStageCount();
        bool exists = isTotal || events.IsEnded() || events.GetCurrentStageIndex() >= stage;
        m_ranking.SetActive(exists);
        m_noRanking.SetActive(!exists);
        if (!exists) return;
        m_selectedLeagueBackground.Color = UiGfx.GetScheduledEventLeagueTableColor(ViewModel.SelectedLeague);
        if (isTotal) m_rankInfo.SetData(league, events.GetCurrentMilestonePoints(league), events.GetOwnTotalLeaderBoardRank(), RankType.Total);
        else m_rankInfo.SetData(league, events.GetCurrentMilestonePoints(stage, league), events.GetOwnLeaderBoardRank(stage, league), RankType.Stage);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_rankInfo.ClickHandler = OnGoToOwnRankClick;
    }

    bool OnGoToOwnRankClick(UiButton button)
    {
        var events = Data.ScheduledEventDataProvider;
        int stage = ViewModel.SelectedStage, league = events.GetLeague();
        int index = stage == events.GetStageCount() ? events.GetOwnTotalLeaderBoardRankIndex() : events.GetOwnLeaderBoardRankIndex(stage, league);
        if (index < 0) return false;
        ViewModel.SelectedLeague = league;
        m_scrollToListIndex.ScrollToDelayed(Math.Max(0, index - SCROLL_TO_OWN_OFFSET));
        return true;
    }
}
