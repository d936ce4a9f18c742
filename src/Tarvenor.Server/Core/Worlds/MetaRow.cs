using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Core.Worlds;

/// What there is once in a world.
[Table("meta")]
public sealed class MetaRow : Row
{
    public int Schema { get; set; } = 1;
    public int Seed { get; set; }
    public long LastId { get; set; } = 999;
    public long LastPlayer { get; set; } = 1;
    /// 0 in a world whose bots have no alliances yet.
    public int LastAlliance { get; set; }
    /// The clock at the last change.
    public long LastTime { get; set; }
    /// How often a backup has replaced a damaged file.
    public int Restores { get; set; }
    /// The time of the last change in the backup that was restored last.
    public long RestoredFrom { get; set; }
}
