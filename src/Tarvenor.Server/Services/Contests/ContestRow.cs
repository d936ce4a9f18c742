using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Contests;

/// A contest in which the player has earned points. It lasts some hours or a day.
[Table("contest")]
public sealed class ContestRow : Row
{
    public long Id { get; set; }
    /// The id of the definition, which belongs to a bracket of palace levels.
    public string EventId { get; set; } = "";
    public Resp.GameEventType Type { get; set; }
    public Resp.GameEventScheduleSourceType Schedule { get; set; }
    public int Bracket { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
    /// The player's own points.
    public long Points { get; set; }
    /// The number of rewarded milestones.
    public int Milestones { get; set; }
}
