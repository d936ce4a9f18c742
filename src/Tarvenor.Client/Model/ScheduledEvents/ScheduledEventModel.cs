/*
 * Stores the announced runs by their id, joins each with its definition from the startup data, and
 * dispatches ChangedSignal when something may look different. Initialize has to come first, since
 * Store looks up the definitions that it loads. Standings and leaderboard pages go to the current
 * run only and signal only if that run reports a change. Because time alone can begin or end a run
 * or a stage, CheckIfStateChanged compares the present state with the one remembered from the last
 * check.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The events that the server has announced, the player's standing in them, and their leaderboards as far as they are loaded.</summary>
public sealed partial class ScheduledEventModel : TvModel
{
    /// <summary>
    /// The key is the id of a single run, while the definitions below are keyed by the event's
    /// name, so several runs can share one definition.
    /// </summary>
    readonly Dictionary<long, ScheduledEvent> m_events = [];
    readonly Dictionary<string, Resp.ScheduledEventData> m_staticEventData = [];
    readonly Dictionary<string, Resp.ScheduledEventStageData> m_staticEventStageData = [];
    bool m_wasRunning;
    /// <summary>
    /// The state that was last signalled; 0 stands for no run.
    /// </summary>
    long m_lastScheduledUniqueId;
    int m_lastStageIndex = -1;

    /// <summary>
    /// Created here and not at its declaration, because a field initializer cannot refer to `this`.
    /// </summary>
    public ScheduledEventModel() => m_historyTimeframes = new(this, 4);

    [Inject] public ServerTimeModel TimeModel { get; set; }
    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public ScheduledEventModelChangedSignal ChangedSignal { get; set; }

    public ScheduledEventPointTables Points { get; } = new();

    /// <summary>The one that runs now, else the one that starts first. An ended run counts until the server removes it.</summary>
    ScheduledEvent? Current
    {
        get
        {
            ScheduledEvent? first = null;
            foreach (var run in m_events.Values)
            {
                // If several runs overlap, the first one found in the dictionary wins.
                if (run.IsRunning(TimeModel.CurrentTime)) return run;
                // With starts 300 and 200 and neither running, the one at 200 is taken. An ended
                // run that began at 100 would come before both.
                if (first == null || run.StartTime < first.StartTime) first = run;
            }
            return first;
        }
    }

    public void Initialize(List<Resp.ScheduledEvent> runs)
    {
        m_events.Clear();
        m_staticEventData.Clear();
        m_staticEventStageData.Clear();
        // The definitions must be in place before the runs are applied, as Store passes them to
        // each run.
        foreach (var data in StartupData.GetScheduledEventsData()) Records.AddOnce(this, m_staticEventData, data.eventId, data);
        foreach (var data in StartupData.GetScheduledEventsStages()) Records.AddOnce(this, m_staticEventStageData, data.stageId, data);
        Records.Apply(this, runs, Store);
        Points.Initialize(StartupData.GetScheduledEventsPointsData());
        RememberState();
        ChangedSignal.Dispatch();
    }

    public void Update(Resp.ScheduledEvent run)
    {
        Store(run);
        // Given back only after Store has read it; nothing below touches the message again.
        RecycleResponseObject(run);
        RememberState();
        ChangedSignal.Dispatch();
    }

    public void Remove(Resp.ScheduledEvent run)
    {
        // A run that was not stored changes nothing, so no signal goes out.
        if (!m_events.Remove(run.id)) return;
        RememberState();
        ChangedSignal.Dispatch();
    }

    public void Update(Resp.ScheduledEventGlobalPlayerData standing) => NotifyIf(Current?.Update(standing) == true);
    /// <summary>
    /// The stage is searched by its unique id within the current run. A standing for a stage of
    /// another run finds nothing and is dropped.
    /// </summary>
    public void Update(Resp.ScheduledEventStagePlayerData standing) => NotifyIf(Current?.GetByUniqueStageId(standing.stageId)?.Update(standing) == true);
    public void Update(Resp.ScheduledEventLeaderboard page) => NotifyIf(Current?.Update(page) == true);

    /// <summary>Once a second: the server does not tell when an event or a stage begins or ends.</summary>
    public void CheckIfStateChanged()
    {
        // Read once, so that id, running flag and stage describe the same run.
        var current = Current;
        long id = current?.UniqueId ?? 0;
        bool isRunning = current?.IsRunning(TimeModel.CurrentTime) == true;
        int stage = current?.GetCurrentStageIndex(TimeModel.CurrentTime) ?? -1;
        // When run 7 passes from stage 0 to stage 1, (7, true, 1) differs from (7, true, 0) and
        // the signal is due.
        bool hasChanged = (id, isRunning, stage) != (m_lastScheduledUniqueId, m_wasRunning, m_lastStageIndex);
        (m_lastScheduledUniqueId, m_wasRunning, m_lastStageIndex) = (id, isRunning, stage);
        NotifyIf(hasChanged);
    }

    void Store(Resp.ScheduledEvent run)
    {
        // A known run keeps its object and is initialized again, so an update does not replace the
        // instance.
        if (!m_events.TryGetValue(run.id, out var stored)) m_events[run.id] = stored = new();
        stored.Initialize(run, m_staticEventData.GetValueOrDefault(run.eventId), m_staticEventStageData);
    }

    /// <summary>
    /// Marks the run and its running flag as already signalled, so that the next
    /// CheckIfStateChanged does not report them again.
    /// </summary>
    void RememberState()
    {
        m_lastScheduledUniqueId = Current?.UniqueId ?? 0;
        m_wasRunning = IsRunning();
    }

    void NotifyIf(bool hasChanged)
    {
        if (hasChanged) ChangedSignal.Dispatch();
    }
}
