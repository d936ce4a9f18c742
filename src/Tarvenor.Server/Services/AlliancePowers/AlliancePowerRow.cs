using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.AlliancePowers;

/// How far an alliance has come with one divine power. All rows belong to the world, keyed by the alliance's and the power's id.
[Table("alliance_power")]
public sealed class AlliancePowerRow : Row
{
    public int AllianceId { get; set; }
    public string Power { get; set; } = "";
    /// 0 until the first level is researched.
    public int Level { get; set; }
    /// For the next level.
    public int Donated { get; set; }
    public long StartedAt { get; set; }
    /// When the running research ends; 0 if none runs.
    public long DoneAt { get; set; }
    public bool IsFavorite { get; set; }
    /// The player or bot who caused the last change.
    public long ChangedBy { get; set; }
}
