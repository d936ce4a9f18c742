using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>An alliance's progress with one divine power. All rows belong to the world. The key consists of the alliance's and the power's id.</summary>
[Table("alliance_power")]
public sealed class AlliancePowerRow : Row
{
    public int AllianceId { get; set; }
    public string Power { get; set; } = "";
    /// <summary>0 until the first level is researched.</summary>
    public int Level { get; set; }
    /// <summary>The donations for the next level.</summary>
    public int Donated { get; set; }
    public long StartedAt { get; set; }
    /// <summary>The end of the running research; 0 if there is none.</summary>
    public long DoneAt { get; set; }
    public bool IsFavorite { get; set; }
    /// <summary>The player or bot that caused the last change.</summary>
    public long ChangedBy { get; set; }
}
