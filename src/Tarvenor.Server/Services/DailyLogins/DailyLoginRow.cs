using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.DailyLogins;

/// A player's progress in the weekly login rewards.
[Table("login")]
public sealed class DailyLoginRow : Row
{
    /// 0 at the beginning of a week.
    public int ClaimedDay { get; set; }
    public long NextAt { get; set; }
}
