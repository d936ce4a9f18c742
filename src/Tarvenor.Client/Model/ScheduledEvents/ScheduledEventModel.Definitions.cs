namespace Tarvenor.Model.ScheduledEvents;

/// <summary>What the definitions say, whether an event is announced or not. Leagues and milestones count from 0.</summary>
public sealed partial class ScheduledEventModel
{
    public Resp.ScheduledEventStageLeagueData? GetLeagueData(string? stageId, int league) =>
        string.IsNullOrEmpty(stageId) ? null : m_staticEventStageData.GetValueOrDefault(stageId)?.leagues.ElementAtOrDefault(league);

    public Resp.ScheduledEventStageMilestoneData? GetMilestoneData(string? stageId, int league, int milestone) =>
        GetLeagueData(stageId, league)?.milestones.ElementAtOrDefault(milestone);

    public int GetMilestoneCount(string? stageId, int league) => GetLeagueData(stageId, league)?.milestones.Count ?? 0;
    public int GetNeededPointsForMilestone(string? stageId, int league, int milestone) => GetMilestoneData(stageId, league, milestone)?.neededPoints ?? 0;
    public List<Resp.Reward>? GetRewardsForMilestone(string? stageId, int league, int milestone) => GetMilestoneData(stageId, league, milestone)?.rewards;
}
