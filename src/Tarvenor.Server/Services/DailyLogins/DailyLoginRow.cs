using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.DailyLogins;

/// How far a player is in the week of rewards.
[Table("login")]
public sealed class DailyLoginRow : Row
{
    /// 0 at the start of a week.
    public int ClaimedDay { get; set; }
    public long NextAt { get; set; }
}
