/*
 * Keeps one UiScheduledEventStageRewardEntry for each bracket of ranks. UpdateContent refills the
 * list if the number from GetBracketCount has changed, and then passes the teaser flag to the
 * entries, which load their own content.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The rewards for the ranks of the selected stage or of the whole event.</summary>
public sealed class UiScheduledEventStageRewardList : UiScheduledEventList
{
    [Authored] public Plate? m_optionalBackground;
    [Authored] public UiResetScrollbar? m_resetScrollbar;
    /// <summary>Shows only the highest ranks. Also works before the event starts.</summary>
    [Authored] public bool m_useAsTeaserList;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int count = Math.Max(0, GetBracketCount());
        if (count != GetEntryCount())
        {
            BeginRefill();
            for (int i = 0; i < count; i++) AddEntry();
            EndRefill();
        }
        // This also runs when the count is unchanged: the setter marks each entry dirty, so
        // another league with equally many brackets is still redrawn.
        foreach (var entry in m_activeEntryObjects) ((UiScheduledEventStageRewardEntry)entry).UseAsTeaserList = m_useAsTeaserList;
    }

    protected override void OnViewModelChanged()
    {
        base.OnViewModelChanged();
        m_resetScrollbar?.Reset();
    }

    int GetBracketCount()
    {
        var events = Data.ScheduledEventDataProvider;
        if (m_useAsTeaserList) return events.GetPossibleStageRankRewardDataTeaserCount();
        // As long as no stage is selected, the current stage of the event is used.
        int stage = ViewModel.SelectedStage < 0 ? events.GetCurrentStageIndex() : ViewModel.SelectedStage;
        int league = ViewModel.SelectedLeague;
        // The background takes the colour of the selected league. Teaser lists have returned above
        // and keep theirs.
        m_optionalBackground?.Look = Looks.AccentCard(UiGfx.GetScheduledEventLeagueTableColor(league));
        return stage == events.GetStageCount()
            ? events.GetPossibleTotalRankRewardDataCount(league) : events.GetPossibleStageRankRewardDataCount(stage, league);
    }
}
