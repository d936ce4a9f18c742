using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Raids;

/// When bots may attack a player.
[Table("raid")]
public sealed class RaidRow : Row
{
    /// Until then, the player is left in peace after the last raid.
    public long EarliestAt { get; set; }
    /// True while a job waits to send the next raid.
    public bool IsPlanned { get; set; }
}
