using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Activities;

/// <summary>The daily tasks of a player.</summary>
[Table("activity")]
public sealed class ActivityRow : Row
{
    /// <summary>The statistics at midnight. The difference to the current ones is today's.</summary>
    public Dictionary<string, double> Morning { get; set; } = [];
    /// <summary>The times at which tiers were claimed today, by one-based tier.</summary>
    public Dictionary<int, long> Claims { get; set; } = [];
}
