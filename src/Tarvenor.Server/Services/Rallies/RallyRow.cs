using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Rallies;

/// A common attack. It belongs to the player or bot who has called it, its key is its id, and it ends when its armies reach the target.
/// The march of the owner knows the target; all marches of the rally name its id.
[Table("rally")]
public sealed class RallyRow : Row
{
    public long Id { get; set; }
    public int AllianceId { get; set; }
    /// That of the owner.
    public long MarchId { get; set; }
    public long StartedAt { get; set; }
    public long DepartsAt { get; set; }
    /// How many troops can take part, those of the owner included.
    public long Capacity { get; set; }
    /// What each ally has paid to take part.
    public int Stamina { get; set; }
}
