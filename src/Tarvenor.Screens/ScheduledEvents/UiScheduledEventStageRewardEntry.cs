/*
 * Shows one bracket of ranks, numbered by Index, with its possible rewards. UpdateContent first
 * settles stage and league from the event's state, the teaser flag and the view model, then reads
 * rewards and rank range from the provider.
 */
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>A range of ranks and its rewards.</summary>
public sealed class UiScheduledEventStageRewardEntry : UiListEntry
{
    const string LOCA_TIER = "base.scheduled_event.stage_rank_reward", LOCA_TIER_RANGE = "base.scheduled_event.stage_rank_reward_ranged";

    [Inject] public UiScheduledEventViewModel ViewModel { get; set; }

    [Authored] public Text m_tier;
    [Authored] public UiPossibleLootList m_possibleLootList;

    /// <summary>Setting this property refreshes the entry.</summary>
    public bool UseAsTeaserList
    {
        get;
        set
        {
            field = value;
            NotifyDirty();
        }
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var events = Data.ScheduledEventDataProvider;
        bool isUpcoming = events.GetState() == ScheduledEventState.Upcoming;
        // Before the event starts, the rewards of the highest league are shown.
        int stage = isUpcoming ? events.GetStageCount() : ViewModel.SelectedStage;
        // With 5 leagues, an upcoming event shows league 4. Later a teaser shows the player's own
        // league and other lists the selected one.
        int league = isUpcoming ? events.GetLeagueCount() - 1 : UseAsTeaserList ? events.GetLeague() : ViewModel.SelectedLeague;
        // A negative value means nothing is selected or there are no leagues, where the count
        // minus 1 gives -1. The entry then keeps its previous content.
        if (stage < 0 || league < 0) return;
        int lowest, highest;
        // The index one past the last stage means the total ranking. An upcoming event always
        // takes this branch.
        if (stage == events.GetStageCount())
        {
            m_possibleLootList.Rewards = events.GetPossibleTotalRankRewards(league, Index) ?? [];
            events.GetRankRangeForRankData(league, Index, out lowest, out highest);
        }
        else
        {
            m_possibleLootList.Rewards = events.GetPossibleStageRankRewards(stage, league, Index) ?? [];
            events.GetRankRangeForRankData(stage, league, Index, out lowest, out highest);
        }
        // Ranks 1 to 1 use the text for a single rank, ranks 2 to 5 the one for a range.
        m_tier.Value = lowest == highest ? UiTextTools.Fill(LOCA_TIER, lowest) : UiTextTools.Fill(LOCA_TIER_RANGE, lowest, highest);
    }
}
