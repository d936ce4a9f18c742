/*
 * Draws the points of one stage and league as a bar with a row of milestone entries. In
 * Mode.ViewModel the current selection is passed to Initialize when listeners are added and on
 * each view model change; in Mode.Static the owner calls it. Initialize stores the three values
 * and sets up the milestones, and UpdateContent then sets the bar from the stored values.
 */
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The player's progress through the milestones of a stage.</summary>
public sealed class UiScheduledEventProgressBar : UiScheduledEventView
{
    public enum Mode
    {
        /// <summary>Shows the stage that is selected in the event's screen.</summary>
        ViewModel = 0,
        /// <summary>Shows the data that was passed to `Initialize`.</summary>
        Static = 1,
    }

    /// <summary>
    /// League tabs keep the selection at 0 or above, so -1 makes the first Initialize differ from
    /// the stored values and pass its comparison.
    /// </summary>
    int m_league = -1;
    string m_stageId = "";
    long m_achievedPoints = -1;

    [Authored] public UiGenericProgressBar m_progress;
    [Authored] public UiList m_milestoneList;
    /// <summary>Marks milestones that were missed.</summary>
    [Authored] public bool m_showUnreachedCross = true;
    [Authored] public Mode m_mode;

    int MilestoneCount => Data.ScheduledEventDataProvider.GetMilestoneCount(m_stageId, m_league);

    public void Initialize(string stageId, int league, long achievedPoints)
    {
        // View model changes that touch none of these values stop here and leave the milestones
        // alone.
        if ((stageId, league, achievedPoints) == (m_stageId, m_league, m_achievedPoints)) return;
        (m_stageId, m_league, m_achievedPoints) = (stageId, league, achievedPoints);
        InitializeMilestones();
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The event data can change the count while stage, league and points stay the same.
        // Initialize would return early then, so the list is brought up to date here.
        if (m_milestoneList.GetEntryCount() != MilestoneCount) InitializeMilestones();
        // The last milestone sets the full length of the bar: with 5 milestones, the points of
        // index 4.
        m_progress.SetMaxValue(GetNeededPoints(MilestoneCount - 1));
        m_progress.SetProgress(Math.Max(0, m_achievedPoints), GetAchievedPointsAsPercentage(m_achievedPoints), showAchieved: false);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // The event reports only later changes, so the selection that already exists is fetched
        // once here.
        OnViewModelChanged();
    }

    /// <summary>
    /// The base method is not called: Initialize marks the view dirty itself, and only if a value
    /// changed.
    /// </summary>
    protected override void OnViewModelChanged()
    {
        if (m_mode == Mode.ViewModel)
            Initialize(Data.ScheduledEventDataProvider.GetStageId(ViewModel.SelectedStage) ?? "", ViewModel.SelectedLeague, ViewModel.AchievedPoints);
    }

    void InitializeMilestones()
    {
        int count = MilestoneCount;
        // Entries are kept if their number fits; the loop below gives them the new values either
        // way.
        if (count != m_milestoneList.GetEntryCount())
        {
            m_milestoneList.BeginRefill();
            for (int i = 0; i < count; i++) m_milestoneList.AddEntry();
            m_milestoneList.EndRefill();
        }
        for (int i = 0; i < count; i++)
            ((UiScheduledEventProgressBarMilestone)m_milestoneList.GetEntry(i)!).Initialize(m_stageId, m_league, m_achievedPoints, m_showUnreachedCross);
    }

    float GetAchievedPointsAsPercentage(long achievedPoints) => TierProgress.Of(achievedPoints, MilestoneCount, GetNeededPoints);
    long GetNeededPoints(int milestone) => Data.ScheduledEventDataProvider.GetNeededPointsForMilestone(m_stageId, m_league, milestone);
}
