using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Guardians;

/// <summary>A summoned guardian. The key is the id of its kind. A bot's guardian only has a row while it is captive.</summary>
[Table("guardian")]
public sealed class GuardianRow : Row
{
    public long Id { get; set; }
    public int Level { get; set; } = 1;
    /// <summary>The experience since the last level.</summary>
    public int Xp { get; set; }
    public int Evolution { get; set; }
    public Resp.GuardianState State { get; set; } = Resp.GuardianState.GuardianState_SUMMONED;
    /// <summary>The player or bot who holds it captive; 0 for none.</summary>
    public long Captor { get; set; }
    /// <summary>The start and end of a state with a timer; 0 in the state SUMMONED.</summary>
    public long TimerStart { get; set; }
    public long TimerEnd { get; set; }
    /// <summary>The march that the guardian leads; 0 for none.</summary>
    public long MarchId { get; set; }
    public bool IsCityGuardian { get; set; }
}
