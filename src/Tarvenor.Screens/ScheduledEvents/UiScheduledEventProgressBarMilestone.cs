/*
 * Shows one milestone, whose number is its Index in the list. UiScheduledEventProgressBar calls
 * Initialize, which stores stage, league and points, sets the reward icon and the points text at
 * once and marks the entry dirty. UpdateContent then works out colour, mark and shine from the
 * stored values and the current state of the event. A click hands the same stage, league and Index
 * to the rewards overlay.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>A milestone of a stage: its points and its main reward. A click shows all rewards.</summary>
public sealed class UiScheduledEventProgressBarMilestone : UiListEntry
{
    /// <summary>
    /// Reused for each click and filled just before opening. Its m_mode stays at the default,
    /// ScheduledEvent.
    /// </summary>
    readonly UiScheduledEventRewardsOverlay.OverlayContext m_overlayContext = new();
    string m_stage = "";
    int m_league = -1;
    long m_achievedPoints = -1;
    bool m_showUnreachedCrosses;

    [Authored] public Text m_points;
    [Authored] public UiIcon m_rewardIcon;
    [Authored] public SceneObject m_rewardContainer;
    [Authored] public Image m_checkmark;
    /// <summary>Shown behind the reward of the last milestone.</summary>
    [Authored] public SceneObject m_shine;
    [Authored] public UiButton m_btOpenRewardList;

    /// <summary>A milestone is marked as missed only after the end of its stage.</summary>
    public static MilestoneMark GetMark(bool isReached, bool showsMissed, int stage, int currentStage, bool isEventEnded) =>
        isReached ? MilestoneMark.Reached
        : showsMissed && (isEventEnded || stage != -1 && stage < currentStage) ? MilestoneMark.Missed
        : MilestoneMark.None;

    public void Initialize(string stage, int league, long achievedPoints, bool showUnreachedCrosses)
    {
        (m_stage, m_league, m_achievedPoints, m_showUnreachedCrosses) = (stage, league, achievedPoints, showUnreachedCrosses);
        // The reward icon and the points text are set only in Initialize, so new event data
        // reaches them through another call and not through UpdateContent.
        InitializeReward();
        m_points.Value = UiTextTools.FormatTotalResourceAmount((long)Data.ScheduledEventDataProvider.GetNeededPointsForMilestone(stage, league, Index));
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var events = Data.ScheduledEventDataProvider;
        bool isReached = m_achievedPoints >= events.GetNeededPointsForMilestone(m_stage, m_league, Index);
        // An unreached milestone of stage 1 is missed once stage 2 runs, while one of stage 2 has
        // no mark yet. A stage index of -1 counts as missed only after the whole event has ended.
        var mark = GetMark(isReached, m_showUnreachedCrosses,
            events.GetStageIndex(events.GetUniqueId(), m_stage), events.GetCurrentStageIndex(), events.IsEnded());
        // The colour follows isReached and not the mark, so a missed milestone looks the same here
        // as one still open.
        m_points.Color = isReached ? Theme.Sand100 : Theme.Mist400;
        // One image serves as check mark and as cross. For MilestoneMark.None it is hidden, so the
        // sprite and colour set below do not matter.
        m_checkmark.SceneObject.SetActive(mark != MilestoneMark.None);
        m_checkmark.Sprite = Art.Of(mark == MilestoneMark.Missed ? Sign.Close : Sign.Check);
        m_checkmark.Color = mark == MilestoneMark.Missed ? Theme.Negative : Theme.Positive;
        // With 5 entries, Index 4 shines. The progress bar finishes its refill before it
        // initializes entries, so the count is complete.
        m_shine.SetActive(Index + 1 == List.GetEntryCount());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btOpenRewardList.SetClickCallback(OnBtOpenRewardList);
        UpdateEventType(UiLogicEventType.ScheduledEvent);
    }

    void InitializeReward()
    {
        var rewards = Data.ScheduledEventDataProvider.GetRewardsForMilestone(m_stage, m_league, Index);
        m_rewardContainer.SetActive(rewards is { Count: > 0 });
        // A missing list and an empty one both end here, with the container hidden, before
        // rewards[0] is read.
        if (rewards is not { Count: > 0 }) return;
        // Sorting has to come first, because the entry that ends up at index 0 is shown as the
        // main reward.
        Data.ItemsDataProvider.SortRewards(rewards);
        m_rewardIcon.SetReward(rewards[0].category, rewards[0].type);
    }

    bool OnBtOpenRewardList(UiButton button)
    {
        (m_overlayContext.m_stageId, m_overlayContext.m_league, m_overlayContext.m_selectedTier) = (m_stage, m_league, Index);
        OverlayType.ScheduledEventRewards.Open(m_overlayContext);
        return true;
    }
}
