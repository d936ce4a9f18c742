using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Core.Worlds;

/// <summary>The world's global values.</summary>
[Table("meta")]
public sealed class MetaRow : Row
{
    public int Schema { get; set; } = 1;
    public int Seed { get; set; }
    public long LastId { get; set; } = 999;
    public long LastPlayer { get; set; } = 1;
    /// <summary>0 until the bots' alliances have been created.</summary>
    public int LastAlliance { get; set; }
    /// <summary>False until the bots' alliances have languages and descriptions.</summary>
    public bool AreAlliancesDescribed { get; set; }
    /// <summary>False until the bots' alliances have the research for their first buildings.</summary>
    public bool HaveBuildersResearched { get; set; }
    /// <summary>The time of the last change.</summary>
    public long LastTime { get; set; }
    /// <summary>The computer's date at that time. 0 in worlds that were saved before this was recorded.</summary>
    public long LastDate { get; set; }
    /// <summary>The number of times that a backup has replaced a damaged file.</summary>
    public int Restores { get; set; }
    /// <summary>The time of the last change in the most recently restored backup.</summary>
    public long RestoredFrom { get; set; }
}
