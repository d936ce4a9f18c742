using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Guardians;

/// A summoned guardian. Its key is the id of its kind. A bot's guardian has a row only while it is a captive.
[Table("guardian")]
public sealed class GuardianRow : Row
{
    public long Id { get; set; }
    public int Level { get; set; } = 1;
    /// Experience towards the next level.
    public int Xp { get; set; }
    public int Evolution { get; set; }
    public Resp.GuardianState State { get; set; } = Resp.GuardianState.GuardianState_SUMMONED;
    /// The player or bot who holds it captive; 0 for none.
    public long Captor { get; set; }
    /// When the state began and when it ends by itself; both 0 in the state SUMMONED.
    public long TimerStart { get; set; }
    public long TimerEnd { get; set; }
    /// The march that the guardian leads; 0 for none.
    public long MarchId { get; set; }
    public bool IsCityGuardian { get; set; }
}
