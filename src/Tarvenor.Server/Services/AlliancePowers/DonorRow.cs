using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.AlliancePowers;

/// What a player or bot has given to the present alliance, and when there can be more.
[Table("donor")]
public sealed class DonorRow : Row
{
    public long CooldownUntil { get; set; }
    /// No further donation before the cooldown ends.
    public bool IsLocked { get; set; }
    /// Counts donations; each brings new options.
    public int Donations { get; set; }

    /// The week of the last donation, and the scores of this week and the one before it.
    public long Week { get; set; }
    public long Score { get; set; }
    public long LastScore { get; set; }
    /// The week for whose rank the reward was last claimed.
    public long ClaimedWeek { get; set; }
}
