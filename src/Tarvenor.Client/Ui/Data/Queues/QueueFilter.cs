namespace Tarvenor.Ui.Data.Queues;

/// Which queues are meant.
[Flags]
public enum QueueFilter
{
    DontFilter = 1,
    /// The one that stays.
    Default = 2,
    /// Those that are there for a time.
    Premium = 4,
    UnusedOnly = 8,
}
