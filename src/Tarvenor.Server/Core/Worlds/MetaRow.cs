using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Core.Worlds;

/// The world's global values.
[Table("meta")]
public sealed class MetaRow : Row
{
    public int Schema { get; set; } = 1;
    public int Seed { get; set; }
    public long LastId { get; set; } = 999;
    public long LastPlayer { get; set; } = 1;
    /// 0 until the bots' alliances have been created.
    public int LastAlliance { get; set; }
    /// False until the bots' alliances have languages and descriptions.
    public bool AreAlliancesDescribed { get; set; }
    /// False until the bots' alliances have the research for their first buildings.
    public bool HaveBuildersResearched { get; set; }
    /// The time of the last change.
    public long LastTime { get; set; }
    /// The computer's date at that time. 0 in worlds that were saved before this was recorded.
    public long LastDate { get; set; }
    /// The number of times that a backup has replaced a damaged file.
    public int Restores { get; set; }
    /// The time of the last change in the most recently restored backup.
    public long RestoredFrom { get; set; }
}
