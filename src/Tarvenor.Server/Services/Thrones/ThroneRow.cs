using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Thrones;

/// Who rules the world. There is one row, which belongs to the world.
[Table("throne")]
public sealed class ThroneRow : Row
{
    /// The alliance that holds the throne; 0 for none.
    public int HolderId { get; set; }
    /// When the bots who guarded the throne last had to leave it.
    public long GuardsLostAt { get; set; }
    /// Of the running war, or of the next one.
    public long WarStartsAt { get; set; }
    public long WarEndsAt { get; set; }
    /// Players and bots by their titles. Nobody has two.
    public Dictionary<string, long> Titles { get; set; } = [];
}
