using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Research;

/// A player's progress with one divine power. The key is the power's id.
[Table("research")]
public sealed class ResearchRow : Row
{
    /// 0 while the first level is being researched.
    public int Level { get; set; }
    public long StartedAt { get; set; }
    /// The end of the running research; 0 if there is none.
    public long DoneAt { get; set; }
    /// The costs of the running research, for the refund if it is cancelled.
    public Dictionary<Shr.ResourceName, int> Paid { get; set; } = [];
}
