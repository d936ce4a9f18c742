namespace Tarvenor.Model.ScheduledEvents;

/// The pages of the event's screen.
public enum ScheduledEventTabType
{
    Invalid = 0,
    Event = 1,
    Rewards = 2,
    LeaderBoard = 3,
    History = 4,
}
