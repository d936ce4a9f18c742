namespace Tarvenor.Model.ScheduledEvents;

// STAND-IN(events): the service drops its answers and pushes, and most of its requests are missing.
/// Asks for the player's standing in an event.
public sealed class ScheduledEventService : ComingService, IScheduledEventService
{
    readonly Req.ScheduledEventPlayerDataRequest m_request = new();

    public ScheduledEventService() : base(
        "events",
        typeof(Resp.ScheduledEvent), typeof(Resp.ScheduledEventGlobalPlayerData), typeof(Resp.ScheduledEventStagePlayerData),
        typeof(Resp.ScheduledEventLeaderboard), typeof(Resp.ScheduledEventHistoryTimeframes), typeof(Resp.ScheduledEventHistoryLeaderboard)) =>
        AllowedConcurrentMethods = ["playerinfo/global", "playerinfo/stage", "leaderboards/list"];

    public Promise GlobalPlayerData(long eventId) => Send("playerinfo/global", eventId, 0);
    public Promise StagePlayerData(long eventId, long stageId) => Send("playerinfo/stage", eventId, stageId);

    Promise Send(string method, long eventId, long stageId)
    {
        m_request.eventId = eventId;
        m_request.stageId = stageId;
        return SendRequest(method, m_request);
    }
}
