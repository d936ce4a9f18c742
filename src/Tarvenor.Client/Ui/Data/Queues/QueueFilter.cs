namespace Tarvenor.Ui.Data.Queues;

/// <summary>Which queues are meant.</summary>
[Flags]
public enum QueueFilter
{
    DontFilter = 1,
    /// <summary>The one that stays.</summary>
    Default = 2,
    /// <summary>Those that are there for a time.</summary>
    Premium = 4,
    UnusedOnly = 8,
}
