using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Queues;

/// <summary>A builder, who can work on one task at a time.</summary>
[Table("queue")]
public sealed class QueueRow : Row
{
    public long Id { get; set; }
    /// <summary>0 for the permanent builder.</summary>
    public long ActiveUntil { get; set; }
}
