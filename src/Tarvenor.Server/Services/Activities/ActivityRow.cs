using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Activities;

/// The daily tasks of a player.
[Table("activity")]
public sealed class ActivityRow : Row
{
    /// The statistics at midnight. The difference to the current ones is today's.
    public Dictionary<string, double> Morning { get; set; } = [];
    /// The times at which tiers were claimed today, by one-based tier.
    public Dictionary<int, long> Claims { get; set; } = [];
}
