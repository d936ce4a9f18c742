using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Events;

/// <summary>A player's scores in a run. The key is the run's id.</summary>
[Table("event_score")]
public sealed class EventScoreRow : Row
{
    /// <summary>One-based. The league does not change during a run, even if the player's palace level does.</summary>
    public int League { get; set; }
    public Dictionary<long, StageScore> Stages { get; set; } = [];

    public long Total => Stages.Values.Sum(stage => stage.Points);
}
