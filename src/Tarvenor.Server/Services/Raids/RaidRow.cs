using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Raids;

/// The state of the bots' raids against a player.
[Table("raid")]
public sealed class RaidRow : Row
{
    /// The earliest time for the next raid.
    public long EarliestAt { get; set; }
    /// True while the next raid is scheduled.
    public bool IsPlanned { get; set; }
}
