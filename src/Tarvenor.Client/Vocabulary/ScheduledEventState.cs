namespace Tarvenor.Vocabulary;

/// How far the present event is.
public enum ScheduledEventState
{
    /// There is none.
    Invalid = -1,
    Upcoming = 0,
    Running = 1,
    /// Also between two of its stages.
    Ended = 2,
}
