using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Events;

/// One run of a scheduled event. Past runs are kept for their leaderboards.
[Table("event_run")]
public sealed class EventRunRow : Row
{
    /// The start time, like the ids of the stages.
    public long Id { get; set; }
    /// The id of the definition.
    public string EventId { get; set; } = "";
    public long StartAt { get; set; }
    public long EndAt { get; set; }
    /// In chronological order.
    public List<EventStage> Stages { get; set; } = [];
    /// True once the run is only shown in the history.
    public bool IsPast { get; set; }

    public EventStage? StageAt(long time) => Stages.Find(stage => stage.StartAt <= time && time < stage.EndAt);
    public EventStage? Stage(long id) => Stages.Find(stage => stage.Id == id);
}
