using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Queues;

/// A builder who can do one work at a time.
[Table("queue")]
public sealed class QueueRow : Row
{
    public long Id { get; set; }
    /// 0 for the one who stays.
    public long ActiveUntil { get; set; }
}
