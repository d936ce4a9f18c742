using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Queues;

/// A builder, who can work on one task at a time.
[Table("queue")]
public sealed class QueueRow : Row
{
    public long Id { get; set; }
    /// 0 for the permanent builder.
    public long ActiveUntil { get; set; }
}
