using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Contests;

/// A contest of some hours or a day in which the player has earned points.
[Table("contest")]
public sealed class ContestRow : Row
{
    public long Id { get; set; }
    /// Names the definition, which belongs to a bracket of palace levels.
    public string EventId { get; set; } = "";
    public Resp.GameEventType Type { get; set; }
    public Resp.GameEventScheduleSourceType Schedule { get; set; }
    public int Bracket { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
    /// The player's own.
    public long Points { get; set; }
    /// How many milestones have been rewarded.
    public int Milestones { get; set; }
}
