using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>A part of an event with deeds, milestones and leaderboards of its own.</summary>
public sealed class ScheduledEventStage : ScheduledEventLeagues
{
    readonly HashSet<UiGameEventTriggerActionType> m_actionTypes;

    public ScheduledEventStage(Resp.ScheduledEventStage stage, Resp.ScheduledEventStageData definition)
    {
        (StageId, UniqueId, StartTime, EndTime) = (stage.stageId, stage.id, stage.startTime, stage.endTime);
        m_actionTypes = [.. definition.triggerActions.Select(UiEnumHelper.Convert)];
        InitializeLeagues(definition);
    }

    /// <summary>Names the definition; the run's own id is `UniqueId`.</summary>
    public string StageId { get; }
    public long UniqueId { get; }
    /// <summary>The place among the stages of the run; -1 until it is set.</summary>
    public int Index { get; private set; } = -1;
    /// <summary>On the server's clock, like the end, which no longer belongs to the stage.</summary>
    public long StartTime { get; }
    public long EndTime { get; }

    public static int CompareStages(ScheduledEventStage a, ScheduledEventStage b) => a.StartTime.CompareTo(b.StartTime);

    public bool IsRunning(long time) => StartTime <= time && time < EndTime;
    public HashSet<UiGameEventTriggerActionType> GetTriggerActions() => m_actionTypes;
    public void SetIndex(int index) => Index = index;
}
