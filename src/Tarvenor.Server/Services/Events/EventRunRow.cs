using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Events;

/// <summary>One run of a scheduled event. Past runs are kept for their leaderboards.</summary>
[Table("event_run")]
public sealed class EventRunRow : Row
{
    /// <summary>The start time, like the ids of the stages.</summary>
    public long Id { get; set; }
    /// <summary>The id of the definition.</summary>
    public string EventId { get; set; } = "";
    public long StartAt { get; set; }
    public long EndAt { get; set; }
    /// <summary>In chronological order.</summary>
    public List<EventStage> Stages { get; set; } = [];
    /// <summary>True once the run is only shown in the history.</summary>
    public bool IsPast { get; set; }

    public EventStage? StageAt(long time) => Stages.Find(stage => stage.StartAt <= time && time < stage.EndAt);
    public EventStage? Stage(long id) => Stages.Find(stage => stage.Id == id);
}
