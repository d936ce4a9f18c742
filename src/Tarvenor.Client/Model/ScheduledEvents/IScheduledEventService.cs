namespace Tarvenor.Model.ScheduledEvents;

/// The player's standing in an event, and its leaderboards.
public interface IScheduledEventService
{
    Promise GlobalPlayerData(long eventId);
    Promise StagePlayerData(long eventId, long stageId);
}
