using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Research;

/// How far a player has researched one divine power. Its key is the power's id.
[Table("research")]
public sealed class ResearchRow : Row
{
    /// 0 while the first level is being researched.
    public int Level { get; set; }
    public long StartedAt { get; set; }
    /// When the running research ends; 0 if none runs.
    public long DoneAt { get; set; }
    /// What the running research cost, for the refund on cancelling.
    public Dictionary<Shr.ResourceName, int> Paid { get; set; } = [];
}
