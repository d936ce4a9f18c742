using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Activities;

/// The daily tasks of a player.
[Table("activity")]
public sealed class ActivityRow : Row
{
    /// The statistics as they were at midnight. What came since then is today's.
    public Dictionary<string, double> Morning { get; set; } = [];
    /// When tiers were claimed today; they count from 1.
    public Dictionary<int, long> Claims { get; set; } = [];
}
