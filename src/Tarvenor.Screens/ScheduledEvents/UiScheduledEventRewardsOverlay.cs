/*
 * Lists the rewards of all tiers, for a stage of the scheduled event or for the daily tasks,
 * depending on the context the overlay was opened with. Each UpdateContent rebuilds the list
 * through Initialize, which runs one of two fill methods. Both set the texts and call
 * InitializeTier for each tier, which adds a headline row and then the reward rows.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The rewards of all milestones of a stage, or of all tiers of the daily tasks.</summary>
public sealed class UiScheduledEventRewardsOverlay : UiServerDrivenView
{
    public enum Mode
    {
        ScheduledEvent = 0,
        DailyRewards = 1,
    }

    /// <summary>
    /// The opener fills this before it opens the overlay. The stage is read only in
    /// Mode.ScheduledEvent, the league and the selected tier in both modes.
    /// </summary>
    public sealed class OverlayContext : IDialogContext
    {
        public Mode m_mode;
        public string m_stageId = "";
        /// <summary>In the mode for daily tasks, this is the palace level.</summary>
        public int m_league;
        /// <summary>The milestone or tier that was clicked.</summary>
        public int m_selectedTier;
    }

    const string LOCAKEY_HEADLINE_SCHEDULEDEVENT = "base.scheduled_event.rewards_overlay_headline";
    const string LOCAKEY_DESCRIPTION_SCHEDULEDEVENT = "base.scheduled_event.rewards_overlay_description";
    const string LOCAKEY_HEADLINE_DAILYREWARDS = "base.dailyrewards.rewards_overlay_headline";
    const string LOCAKEY_DESCRIPTION_DAILYREWARDS = "base.dailyrewards.rewards_overlay_description";

    [Authored] public UiList m_list;
    [Authored] public UiScrollToListObject m_scrollToTier;
    [Authored] public Text m_headline, m_description;

    /// <summary>
    /// Null if there is no context or one of another type; Initialize then leaves the view as it
    /// is.
    /// </summary>
    OverlayContext? Context => LocalContext as OverlayContext;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        Initialize();
    }

    void Initialize()
    {
        if (Context is not { } context) return;
        // The fill methods only add rows, so their calls have to stay between BeginRefill and
        // EndRefill.
        m_list.BeginRefill();
        if (context.m_mode == Mode.DailyRewards) InitializeDailyRewardsList(context.m_league);
        else InitializeScheduledEventRewardsList(context.m_stageId, context.m_league);
        m_list.EndRefill();
    }

    void InitializeDailyRewardsList(int palaceLevel)
    {
        var tasks = Data.DailyRewardsDataProvider;
        m_headline.Value = UiTextTools.Localize(LOCAKEY_HEADLINE_DAILYREWARDS);
        m_description.Value = UiTextTools.Localize(LOCAKEY_DESCRIPTION_DAILYREWARDS);
        // The palace level affects only the rewards; the points of a tier are the same for each
        // level.
        for (int tier = 0; tier < tasks.GetTierCount(); tier++) InitializeTier(tier, tasks.GetTierPoints(tier), tasks.GetTierRewards(tier, palaceLevel));
    }

    void InitializeScheduledEventRewardsList(string stageId, int league)
    {
        var events = Data.ScheduledEventDataProvider;
        // Stage indexes start at 0, so the first stage is shown as 1.
        m_headline.Value = UiTextTools.Fill(LOCAKEY_HEADLINE_SCHEDULEDEVENT, events.GetStageIndex(events.GetUniqueId(), stageId) + 1);
        m_description.Value = UiTextTools.Localize(LOCAKEY_DESCRIPTION_SCHEDULEDEVENT);
        for (int tier = 0; tier < events.GetMilestoneCount(stageId, league); tier++)
            InitializeTier(tier, events.GetNeededPointsForMilestone(stageId, league, tier), events.GetRewardsForMilestone(stageId, league, tier));
    }

    /// <summary>
    /// Rows and tiers do not share an index: if tier 0 has two rewards, the headline of tier 1 is
    /// row 3. The scroll target is therefore the headline object itself.
    /// </summary>
    void InitializeTier(int tier, int neededPoints, IReadOnlyList<Resp.Reward>? rewards)
    {
        var headline = (UiScheduledEventRewardListEntry)m_list.AddEntry();
        headline.Initialize(tier, neededPoints);
        // Context cannot be null here, because Initialize has returned already in that case.
        if (tier == Context!.m_selectedTier) m_scrollToTier.ScrollTo(headline.SceneObject.Rect!);
        // Without rewards the tier still keeps its headline.
        foreach (var reward in rewards ?? []) ((UiScheduledEventRewardListEntry)m_list.AddEntry()).Initialize(reward);
    }
}
