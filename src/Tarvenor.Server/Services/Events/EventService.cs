/*
 * Answers requests for standings and leaderboards of scheduled events. The ids in a request are
 * resolved first, and unknown ones are refused. EventBoards then ranks the whole league, and a
 * page is cut from the result. The methods only read, so they can be called in any order.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Events;

/// <summary>Sends the scores and leaderboards of current and past scheduled events.</summary>
[GameService("events")]
sealed class EventService(World world, EventBook events, EventBoards boards, EventMessages messages, StaticDataBook definitions)
{
    [Method("playerinfo/global")]
    Answer PlayerInfo(long player, Req.ScheduledEventPlayerDataRequest request) => messages.Standing(player, Run(request.eventId));

    [Method("playerinfo/stage")]
    Answer StageInfo(long player, Req.ScheduledEventPlayerDataRequest request)
    {
        var run = Run(request.eventId);
        return messages.Standing(player, run, run.Stage(request.stageId) ?? throw Refusal.UnknownId());
    }

    [Method("leaderboards/list")]
    Answer Leaderboard(Req.ScheduledEventLeaderBoardPageRequest request)
    {
        var run = Run(request.eventId);
        // Stage id 0 asks for the ranking of the whole run; any other id must belong to a stage of
        // this run.
        var stage = request.stageId == 0 ? null : run.Stage(request.stageId) ?? throw Refusal.UnknownId();
        var board = boards.Rank(run, stage, League(request.league));
        // The answer contains the corrected offset, not the requested one. With 250 places, offset
        // 240 and limit 50 give ranks 241 to 250, while offset 300 becomes 250 and gives an empty
        // page. Without page info the limit is 0, so the answer has a total count but no entries.
        int offset = Offset(request.pageInfo, board);
        return new Resp.ScheduledEventLeaderboard
        {
            eventId = run.Id,
            stageId = request.stageId,
            league = request.league,
            totalCount = board.Count,
            offset = offset,
            entries = boards.Page(board, offset, request.pageInfo?.limit ?? 0),
        };
    }

    /// <summary>Clients only request the first event in the definitions, so the list always contains the past runs of all events.</summary>
    [Method("leaderboards/history/timeframes")]
    Answer History(Req.ScheduledEventHistoryTimeframesRequest request) => new Resp.ScheduledEventHistoryTimeframes
    {
        eventId = Event(request.eventId),
        timeframes = [.. events.Runs.Where(IsOver).Select(Timeframe)],
    };

    [Method("leaderboards/history/list")]
    Answer PastLeaderboard(Req.ScheduledEventHistoryLeaderboardPageRequest request)
    {
        // The start time alone selects the run. The event id is only checked and sent back, which
        // matches the history, where the runs of all events are listed together.
        var run = events.Runs.FirstOrDefault(r => IsOver(r) && r.StartAt == request.eventStartTime) ?? throw Refusal.UnknownId();
        var board = boards.Rank(run, stage: null, League(request.league));
        int offset = Offset(request.pageInfo, board);
        return new Resp.ScheduledEventHistoryLeaderboard
        {
            eventId = Event(request.eventId),
            league = request.league,
            totalCount = board.Count,
            offset = offset,
            entries = boards.Page(board, offset, request.pageInfo?.limit ?? 0),
            timeframe = Timeframe(run),
        };
    }

    static Resp.ScheduledEventHistoryTimeframe Timeframe(EventRunRow run) => new() { eventStartTime = run.StartAt, eventEndTime = run.EndAt };
    /// <summary>
    /// Leagues are one-based, and the league is taken from the request, so it need not be the
    /// player's own.
    /// </summary>
    static int League(int league) => league is >= 1 and <= EventChapter.LEAGUES ? league : throw Refusal.UnknownId();
    static int Offset(Req.Range? page, List<EventBoards.Place> board) => Math.Clamp(page?.offset ?? 0, 0, board.Count);

    /// <summary>
    /// The end time decides, not IsPast, so a run belongs to the history as soon as it ends, even
    /// while it is still announced.
    /// </summary>
    bool IsOver(EventRunRow run) => run.EndAt <= world.Now;
    EventRunRow Run(long id) => events.Find(id) ?? throw Refusal.UnknownId();
    string Event(string id) => definitions.Data.scheduledEvents.Exists(data => data.eventId == id) ? id : throw Refusal.UnknownId();
}
