using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>A joint attack. The row belongs to the leader, and its key is its id. It is deleted when the armies reach the target.
/// The target is stored in the leader's march. All marches of the rally contain its id.</summary>
[Table("rally")]
public sealed class RallyRow : Row
{
    public long Id { get; set; }
    public int AllianceId { get; set; }
    /// <summary>The id of the leader's march.</summary>
    public long MarchId { get; set; }
    public long StartedAt { get; set; }
    public long DepartsAt { get; set; }
    /// <summary>The maximum number of troops, including the leader's.</summary>
    public long Capacity { get; set; }
    /// <summary>The stamina that each ally has paid to take part.</summary>
    public int Stamina { get; set; }
}
