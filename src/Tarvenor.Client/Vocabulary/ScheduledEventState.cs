namespace Tarvenor.Vocabulary;

/// <summary>How far the present event is.</summary>
public enum ScheduledEventState
{
    /// <summary>There is none.</summary>
    Invalid = -1,
    Upcoming = 0,
    Running = 1,
    /// <summary>Also between two of its stages.</summary>
    Ended = 2,
}
