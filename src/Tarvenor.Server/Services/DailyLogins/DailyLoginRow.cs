using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.DailyLogins;

/// <summary>A player's progress in the weekly login rewards.</summary>
[Table("login")]
public sealed class DailyLoginRow : Row
{
    /// <summary>0 at the beginning of a week.</summary>
    public int ClaimedDay { get; set; }
    public long NextAt { get; set; }
}
