using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.AlliancePowers;

/// An alliance's progress with one divine power. All rows belong to the world. The key consists of the alliance's and the power's id.
[Table("alliance_power")]
public sealed class AlliancePowerRow : Row
{
    public int AllianceId { get; set; }
    public string Power { get; set; } = "";
    /// 0 until the first level is researched.
    public int Level { get; set; }
    /// The donations for the next level.
    public int Donated { get; set; }
    public long StartedAt { get; set; }
    /// The end of the running research; 0 if there is none.
    public long DoneAt { get; set; }
    public bool IsFavorite { get; set; }
    /// The player or bot that caused the last change.
    public long ChangedBy { get; set; }
}
