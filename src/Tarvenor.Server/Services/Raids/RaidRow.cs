using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Raids;

/// <summary>The state of the bots' raids against a player.</summary>
[Table("raid")]
public sealed class RaidRow : Row
{
    /// <summary>The earliest time for the next raid.</summary>
    public long EarliestAt { get; set; }
    /// <summary>True while the next raid is scheduled.</summary>
    public bool IsPlanned { get; set; }
}
