namespace Tarvenor.Model.ScheduledEvents;

/// <summary>The pages of the event's screen.</summary>
public enum ScheduledEventTabType
{
    Invalid = 0,
    Event = 1,
    Rewards = 2,
    LeaderBoard = 3,
    History = 4,
}
