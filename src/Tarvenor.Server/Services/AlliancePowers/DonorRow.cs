using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.AlliancePowers;

/// The donations of a player or bot to the current alliance, and the cooldown.
[Table("donor")]
public sealed class DonorRow : Row
{
    public long CooldownUntil { get; set; }
    /// True if no donation is possible until the cooldown ends.
    public bool IsLocked { get; set; }
    /// The number of donations. Each one leads to new options.
    public int Donations { get; set; }

    /// The week of the last donation. The scores are for this week and the previous one.
    public long Week { get; set; }
    public long Score { get; set; }
    public long LastScore { get; set; }
    /// The last week whose reward was claimed.
    public long ClaimedWeek { get; set; }
}
