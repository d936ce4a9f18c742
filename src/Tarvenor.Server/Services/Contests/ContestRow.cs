using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Contests;

/// <summary>A contest in which the player has earned points. It lasts some hours or a day.</summary>
[Table("contest")]
public sealed class ContestRow : Row
{
    public long Id { get; set; }
    /// <summary>The id of the definition, which belongs to a bracket of palace levels.</summary>
    public string EventId { get; set; } = "";
    public Resp.GameEventType Type { get; set; }
    public Resp.GameEventScheduleSourceType Schedule { get; set; }
    public int Bracket { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
    /// <summary>The player's own points.</summary>
    public long Points { get; set; }
    /// <summary>The number of rewarded milestones.</summary>
    public int Milestones { get; set; }
}
