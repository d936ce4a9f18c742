/*
 * Requests standings, leaderboards and past runs, and spreads what the server sends through one
 * signal for each type. Each request method fills a message that is kept for reuse and sends it
 * with Ask; whatever comes back arrives in HandleResponse. The promises carry no data, so callers
 * find the result where the signals have taken it. Current runs are addressed by a numeric run id,
 * past ones by the event's name with start and end time.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Asks for standings and leaderboards of events, and takes in what the server sends about them.</summary>
public sealed class ScheduledEventService : TvService, IScheduledEventService
{
    /// <summary>
    /// Constants because each name is needed twice, for sending and for the list of concurrent
    /// methods.
    /// </summary>
    const string METHOD_LEADERBOARD = "leaderboards/list", METHOD_GLOBAL_DATA = "playerinfo/global", METHOD_STAGE_DATA = "playerinfo/stage";

    /// <summary>
    /// A new type needs a branch in HandleResponse as well as an entry here.
    /// </summary>
    static readonly Type[] s_associatedResponses =
        [
            typeof(Resp.ScheduledEvent), typeof(Resp.ScheduledEventGlobalPlayerData), typeof(Resp.ScheduledEventStagePlayerData),
            typeof(Resp.ScheduledEventLeaderboard), typeof(Resp.ScheduledEventHistoryTimeframes), typeof(Resp.ScheduledEventHistoryLeaderboard),
        ];

    /// <summary>
    /// The page is created here because SetPage only writes into it. As the object is reused, each
    /// call has to set all its fields, or a value of the previous call would go out again.
    /// </summary>
    readonly Req.ScheduledEventLeaderBoardPageRequest m_leaderboardRequest = new() { pageInfo = new() };
    readonly Req.ScheduledEventHistoryLeaderboardPageRequest m_historyLeaderboardRequest = new() { pageInfo = new() };
    readonly Req.ScheduledEventHistoryTimeframesRequest m_historyTimeframesRequest = new();
    readonly Req.ScheduledEventPlayerDataRequest m_playerDataRequest = new();

    /// <summary>
    /// The two history methods are not in this list.
    /// </summary>
    public ScheduledEventService() => AllowedConcurrentMethods = [METHOD_GLOBAL_DATA, METHOD_STAGE_DATA, METHOD_LEADERBOARD];

    [Inject] public ScheduledEventDataReceivedSignal DataReceivedSignal { get; set; }
    [Inject] public ScheduledEventGlobalPlayerDataReceivedSignal GlobalPlayerDataReceivedSignal { get; set; }
    [Inject] public ScheduledEventStagePlayerDataReceivedSignal StagePlayerDataReceivedSignal { get; set; }
    [Inject] public ScheduledEventLeaderboardReceivedSignal LeaderboardReceivedSignal { get; set; }
    [Inject] public ScheduledEventHistoryLeaderboardReceivedSignal HistoryLeaderboardReceivedSignal { get; set; }
    [Inject] public ScheduledEventHistoryTimeframesReceivedSignal HistoryTimeframesReceivedSignal { get; set; }

    public override string ServiceName => "events";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    /// <summary>
    /// Stage 0 asks for the ranking of the whole run.
    /// </summary>
    public Promise GlobalLeaderboard(long runId, int league, int start, int count) => StageLeaderboard(runId, 0, league, start, count);

    public Promise StageLeaderboard(long runId, long stageId, int league, int start, int count)
    {
        m_leaderboardRequest.eventId = runId;
        m_leaderboardRequest.stageId = stageId;
        // Leagues count from 0 in the client and from 1 in the request, so league 0 is sent as 1.
        m_leaderboardRequest.league = league + 1;
        SetPage(m_leaderboardRequest.pageInfo!, start, count);
        return Ask(METHOD_LEADERBOARD, m_leaderboardRequest);
    }

    public Promise GlobalPlayerData(long runId) => RequestPlayerData(METHOD_GLOBAL_DATA, runId, 0);
    public Promise StagePlayerData(long runId, long stageId) => RequestPlayerData(METHOD_STAGE_DATA, runId, stageId);

    public Promise HistoryTimeframes(string eventId)
    {
        m_historyTimeframesRequest.eventId = eventId;
        return Ask("leaderboards/history/timeframes", m_historyTimeframesRequest);
    }

    /// <summary>
    /// The start and end should be those of a listed timeframe, because together with the event
    /// they name the run.
    /// </summary>
    public Promise HistoryLeaderboard(string eventId, int league, long startTime, long endTime, int start, int count)
    {
        m_historyLeaderboardRequest.eventId = eventId;
        // Shifted as for the current leaderboard: league 2 is sent as 3.
        m_historyLeaderboardRequest.league = league + 1;
        m_historyLeaderboardRequest.eventStartTime = startTime;
        m_historyLeaderboardRequest.eventEndTime = endTime;
        SetPage(m_historyLeaderboardRequest.pageInfo!, start, count);
        return Ask("leaderboards/history/list", m_historyLeaderboardRequest);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // The chain stops at the first signal that takes the response. The last test lets only
        // history timeframes go on to the lines below.
        if (DispatchResponse(response, action, DataReceivedSignal)
            || DispatchResponse(response, action, GlobalPlayerDataReceivedSignal)
            || DispatchResponse(response, action, StagePlayerDataReceivedSignal)
            || DispatchResponse(response, action, LeaderboardReceivedSignal)
            || DispatchResponse(response, action, HistoryLeaderboardReceivedSignal)
            || response is not Resp.ScheduledEventHistoryTimeframes timeframes) return;
        // Dispatched by hand, as this signal is given the timeframes without an action. It goes
        // out before the promise is resolved, so that its handlers get the list ahead of the
        // waiting caller.
        HistoryTimeframesReceivedSignal.Dispatch(timeframes);
        ResolvePromise();
    }

    static void SetPage(Req.Range page, int start, int count) => (page.offset, page.limit) = (start, count);

    /// <summary>
    /// Both kinds of standing share one request, so the stage is written even when it is 0.
    /// Otherwise a global request after one for stage 42 would still carry 42.
    /// </summary>
    Promise RequestPlayerData(string method, long runId, long stageId)
    {
        m_playerDataRequest.eventId = runId;
        m_playerDataRequest.stageId = stageId;
        return Ask(method, m_playerDataRequest);
    }
}
