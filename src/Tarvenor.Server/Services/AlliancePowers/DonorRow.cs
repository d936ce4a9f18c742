using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>The donations of a player or bot to the current alliance, and the cooldown.</summary>
[Table("donor")]
public sealed class DonorRow : Row
{
    public long CooldownUntil { get; set; }
    /// <summary>True if no donation is possible until the cooldown ends.</summary>
    public bool IsLocked { get; set; }
    /// <summary>The number of donations. Each one leads to new options.</summary>
    public int Donations { get; set; }

    /// <summary>The week of the last donation. The scores are for this week and the previous one.</summary>
    public long Week { get; set; }
    public long Score { get; set; }
    public long LastScore { get; set; }
    /// <summary>The last week whose reward was claimed.</summary>
    public long ClaimedWeek { get; set; }
}
