using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Events;

/// What a player has reached in a run. The key is the run's id.
[Table("event_score")]
public sealed class EventScoreRow : Row
{
    /// From 1. It stays the same until the run is over, however much the player grows.
    public int League { get; set; }
    public Dictionary<long, StageScore> Stages { get; set; } = [];

    public long Total => Stages.Values.Sum(stage => stage.Points);
}
