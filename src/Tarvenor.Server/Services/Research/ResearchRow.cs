using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Research;

/// <summary>A player's progress with one divine power. The key is the power's id.</summary>
[Table("research")]
public sealed class ResearchRow : Row
{
    /// <summary>0 while the first level is being researched.</summary>
    public int Level { get; set; }
    public long StartedAt { get; set; }
    /// <summary>The end of the running research; 0 if there is none.</summary>
    public long DoneAt { get; set; }
    /// <summary>The costs of the running research, for the refund if it is cancelled.</summary>
    public Dictionary<Shr.ResourceName, int> Paid { get; set; } = [];
}
