using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Events;

/// One run of a scheduled event. Past runs stay for their leaderboards.
[Table("event_run")]
public sealed class EventRunRow : Row
{
    /// The start, like the ids of the stages.
    public long Id { get; set; }
    /// Names the definition.
    public string EventId { get; set; } = "";
    public long StartAt { get; set; }
    public long EndAt { get; set; }
    /// In the order in which they are played.
    public List<EventStage> Stages { get; set; } = [];
    /// Players no longer see it among the present events.
    public bool IsPast { get; set; }

    public EventStage? StageAt(long time) => Stages.Find(stage => stage.StartAt <= time && time < stage.EndAt);
    public EventStage? Stage(long id) => Stages.Find(stage => stage.Id == id);
}
