using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Rallies;

/// A joint attack. The row belongs to the leader, and its key is its id. It is deleted when the armies reach the target.
/// The target is stored in the leader's march. All marches of the rally contain its id.
[Table("rally")]
public sealed class RallyRow : Row
{
    public long Id { get; set; }
    public int AllianceId { get; set; }
    /// The id of the leader's march.
    public long MarchId { get; set; }
    public long StartedAt { get; set; }
    public long DepartsAt { get; set; }
    /// The maximum number of troops, including the leader's.
    public long Capacity { get; set; }
    /// The stamina that each ally has paid to take part.
    public int Stamina { get; set; }
}
