namespace Tarvenor.Model.ScheduledEvents;

/// <summary>One run of an event. Its leagues are those of the total ranking over all stages.</summary>
public sealed class ScheduledEvent : ScheduledEventLeagues
{
    readonly List<ScheduledEventStage> m_stages = [];
    readonly Dictionary<long, ScheduledEventStage> m_stagesByUniqueId = [];

    /// <summary>Names the definition, which all runs of the event share.</summary>
    public string EventId { get; private set; } = "";
    public long UniqueId { get; private set; }
    /// <summary>On the server's clock.</summary>
    public long StartTime { get; private set; }
    public long EndTime { get; private set; }
    /// <summary>The player's league; -1 until the server has sent it.</summary>
    public int CurrentLeague { get; private set; } = -1;
    public int StageCount => m_stages.Count;

    /// <summary>Builds the run again. The player's total standing stays; stages and leaderboards begin anew.</summary>
    public void Initialize(Resp.ScheduledEvent run, Resp.ScheduledEventData? definition, Dictionary<string, Resp.ScheduledEventStageData> stageDefinitions)
    {
        (EventId, UniqueId, StartTime, EndTime) = (run.eventId, run.id, run.startTime, run.endTime);
        m_stages.Clear();
        m_stagesByUniqueId.Clear();
        foreach (var stage in run.stages)
            if (stageDefinitions.TryGetValue(stage.stageId, out var stageDefinition)) Add(new(stage, stageDefinition));
        m_stages.Sort(ScheduledEventStage.CompareStages);
        for (int i = 0; i < m_stages.Count; i++) m_stages[i].SetIndex(i);
        InitializeLeagues(definition);
    }

    public bool IsRunning(long time) => StartTime <= time && time < EndTime;

    /// <summary>Asked every second, so it allocates nothing.</summary>
    public int GetCurrentStageIndex(long time)
    {
        for (int i = 0; i < m_stages.Count; i++)
            if (m_stages[i].IsRunning(time)) return i;
        return -1;
    }

    /// <summary>A pause between two stages counts as the end.</summary>
    public ScheduledEventState GetState(long time) => GetCurrentStageIndex(time) >= 0 ? ScheduledEventState.Running
        : time < StartTime ? ScheduledEventState.Upcoming : ScheduledEventState.Ended;

    public ScheduledEventStage? GetStage(int index) => m_stages.ElementAtOrDefault(index);
    public ScheduledEventStage? GetByUniqueStageId(long id) => m_stagesByUniqueId.GetValueOrDefault(id);
    public int GetStageIndex(string stageId) =>
        string.IsNullOrEmpty(stageId) ? -1 : m_stagesByUniqueId.Values.FirstOrDefault(s => s.StageId == stageId)?.Index ?? -1;

    public int GetLeaderboardEntryCount(int stage, int league) => GetStage(stage)?.GetLeaderboardEntryCount(league) ?? 0;
    /// <summary>Known for the player's own league only.</summary>
    public int GetCurrentRank(int stage, int league) => league == CurrentLeague ? GetStage(stage)?.CurrentRank ?? -1 : -1;
    public int GetCurrentRankIndex(int stage, int league) => GetStage(stage)?.CurrentRankIndex ?? -1;

    public override bool Update(Resp.ScheduledEventGlobalPlayerData standing)
    {
        int formerLeague = CurrentLeague;
        CurrentLeague = standing.league - 1;
        return base.Update(standing) | CurrentLeague != formerLeague;
    }

    /// <summary>Without a stage's id the page belongs to the total ranking.</summary>
    public override bool Update(Resp.ScheduledEventLeaderboard page) =>
        page.stageId == 0 ? base.Update(page) : GetByUniqueStageId(page.stageId)?.Update(page) == true;

    void Add(ScheduledEventStage stage)
    {
        if (m_stagesByUniqueId.TryAdd(stage.UniqueId, stage)) m_stages.Add(stage);
        else Records.ReportDouble(this, stage.UniqueId);
    }
}
