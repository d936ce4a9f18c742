using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Events;

/// A player's scores in a run. The key is the run's id.
[Table("event_score")]
public sealed class EventScoreRow : Row
{
    /// One-based. The league does not change during a run, even if the player's palace level does.
    public int League { get; set; }
    public Dictionary<long, StageScore> Stages { get; set; } = [];

    public long Total => Stages.Values.Sum(stage => stage.Points);
}
