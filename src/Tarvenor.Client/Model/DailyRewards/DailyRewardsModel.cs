/*
 * Joins the definitions of tasks and tiers from StartupDataModel with the player's counts and
 * claims from the server. Initialize has to come first, as it clears the old day and loads the
 * definitions; Update and Remove then change single counts or claims and raise the change signal.
 * Points and tier states are not stored but worked out on each call. The server's tier numbers are
 * lowered by 1 wherever they become keys.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Rules;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.DailyRewards;

/// <summary>How far the player is with today's tasks, and the tiers that their points open. Tiers count from 0; on the server they count from 1.</summary>
public sealed class DailyRewardsModel : TvModel
{
    /// <summary>
    /// The same tasks as in m_tasksByType, in the order of the definitions, for access by index.
    /// </summary>
    readonly List<Resp.DailyPlayerActivityTypeData> m_tasks = [];
    readonly Dictionary<DailyRewardsTaskType, Resp.DailyPlayerActivityTypeData> m_tasksByType = [];
    readonly ProtobufDictionary<DailyRewardsTaskType, Resp.DailyPlayerActivity> m_taskStates;
    readonly Dictionary<int, Resp.DailyPlayerActivityMilestoneData> m_milestones = [];
    readonly ProtobufDictionary<int, Resp.DailyPlayerActivityMilestone> m_milestoneStates;
    long m_resetTime;

    public DailyRewardsModel() => (m_taskStates, m_milestoneStates) = (new(this, 4), new(this, 4));

    [Inject] public ServerTimeModel TimeModel { get; set; }
    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public DailyRewardsModelChangedSignal ChangedSignal { get; set; }

    public void Initialize(Resp.DailyPlayerActivityDynamicData? data)
    {
        m_tasks.Clear();
        m_tasksByType.Clear();
        m_taskStates.Clear();
        m_milestones.Clear();
        m_milestoneStates.Clear();
        // Null just empties the model: tasks and tiers then count 0, and no signal is raised.
        if (data == null) return;
        // Tasks that can earn no points are left out, so they neither have an index nor add to the
        // total.
        foreach (var task in StartupData.GetDailyRewardsActivityTypes().Where(t => t.maximumPoints > 0))
        {
            // The first task of a type stays. The list grows only when the dictionary does, so
            // both hold the same tasks.
            if (!m_tasksByType.TryAdd(UiEnumHelper.Convert(task.activityType), task)) Records.ReportDouble(this, task.activityType);
            else m_tasks.Add(task);
        }
        foreach (var tier in StartupData.GetDailyRewardsMilestones()) Records.AddOnce(this, m_milestones, tier.milestone - 1, tier);
        Records.Apply(this, data.dailyPlayerActivities, Store);
        Records.Apply(this, data.dailyPlayerActivityMilestones, Store);
        m_resetTime = data.nextDailyActivityResetAt;
        // Raised once, after definitions, counts, claims and reset time are in place, so that
        // listeners read a complete day.
        ChangedSignal.Dispatch();
    }

    public void Update(Resp.DailyPlayerActivity activity)
    {
        Store(activity);
        ChangedSignal.Dispatch();
    }

    public void Update(Resp.DailyPlayerActivityMilestone tier)
    {
        Store(tier);
        ChangedSignal.Dispatch();
    }

    public void Remove(Resp.DailyPlayerActivity activity)
    {
        // Silent if no count was stored. After a removal the task reads as 0 actions and 0 points.
        if (m_taskStates.Remove(UiEnumHelper.Convert(activity.activityType))) ChangedSignal.Dispatch();
    }

    public void Remove(Resp.DailyPlayerActivityMilestone tier)
    {
        if (m_milestoneStates.Remove(tier.milestone - 1)) ChangedSignal.Dispatch();
    }

    public int GetTaskCount() => m_tasks.Count;
    public Resp.DailyPlayerActivityTypeData? GetTask(int index) => m_tasks.ElementAtOrDefault(index);
    public long GetReachedActions(DailyRewardsTaskType type) => m_taskStates.GetValueOrNull(type)?.value ?? 0;

    /// <summary>
    /// Needs both a count and a definition: a count whose task was left out of m_tasksByType gives
    /// 0.
    /// </summary>
    public int GetReachedPoints(DailyRewardsTaskType type) =>
        m_taskStates.TryGetValue(type, out var state) && m_tasksByType.TryGetValue(type, out var task) ? ValueToPoints(state, task) : 0;

    public static int ValueToPoints(Resp.DailyPlayerActivity taskState, Resp.DailyPlayerActivityTypeData taskData) =>
        DailyTaskPoints.Of(taskState.value, taskData);

    /// <summary>What the last tier needs.</summary>
    public int GetTotalPoints() => m_milestones.Values.Select(m => m.milestoneThreshold).DefaultIfEmpty().Max();
    public int GetTotalReachedPoints() => m_tasksByType.Keys.Sum(GetReachedPoints);
    /// <summary>Negative until the server has sent the new day.</summary>
    public int GetRemainingSecondsUntilReset() => (int)(m_resetTime - TimeModel.CurrentTime);

    public int GetTierCount() => m_milestones.Count;
    public int GetTierPoints(int tier) => m_milestones.GetValueOrDefault(tier)?.milestoneThreshold ?? 0;

    public DailyRewardsTierState GetTierState(int tier)
    {
        // A claim time above 0 settles it, whatever the points. A stored state with claimedAt 0
        // goes on to the comparison below.
        if (m_milestoneStates.GetValueOrNull(tier) is { claimedAt: > 0 }) return DailyRewardsTierState.Claimed;
        // With a threshold of 50, 49 points give Ongoing and 50 give Reached. A tier without a
        // definition is Ongoing.
        return m_milestones.TryGetValue(tier, out var data) && GetTotalReachedPoints() >= data.milestoneThreshold
            ? DailyRewardsTierState.Reached
            : DailyRewardsTierState.Ongoing;
    }

    /// <summary>Rewards grow with the palace.</summary>
    public List<Resp.Reward>? GetTierRewards(int tier, int palaceLevel) =>
        m_milestones.GetValueOrDefault(tier)?.milestoneRewards.Find(r => r.palaceLevel == palaceLevel)?.rewards;

    void Store(Resp.DailyPlayerActivity activity) => m_taskStates[UiEnumHelper.Convert(activity.activityType)] = activity;
    void Store(Resp.DailyPlayerActivityMilestone tier) => m_milestoneStates[tier.milestone - 1] = tier;
}
