/*
 * Keeps the timeframes and leaderboards of past runs under the id of their event. A new list of
 * timeframes replaces the stored one and drops the boards of runs whose start is gone, while
 * leaderboard pages come separately and are merged into the board of their run. The queries take
 * no event id but go through GetStaticEventId, so they see only the first defined event, although
 * the updates store whatever event a message names.
 */
using Tarvenor.Core;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Past runs of the event that is defined first. A run is named by its start.</summary>
public sealed partial class ScheduledEventModel
{
    readonly ProtobufDictionary<string, Resp.ScheduledEventHistoryTimeframes> m_historyTimeframes;
    readonly Dictionary<string, Dictionary<long, ScheduledEventHistoryLeaderboards>> m_historyLeaderboards = [];

    /// <summary>Leaderboards of runs that the server no longer lists are dropped.</summary>
    public void Update(Resp.ScheduledEventHistoryTimeframes message)
    {
        // Runs are compared by start time alone. With stored starts 100 and 200 and new starts 200
        // and 300 the counts agree, but 100 is missing, so the list has changed.
        HashSet<long> starts = [.. message.timeframes.Select(t => t.eventStartTime)];
        var stored = m_historyTimeframes.GetValueOrNull(message.eventId);
        bool hasChanged = stored == null || stored.timeframes.Count != message.timeframes.Count
            || !stored.timeframes.TrueForAll(t => starts.Contains(t.eventStartTime));
        // Stored before the early return, so that new end times are kept even when no signal goes
        // out.
        m_historyTimeframes[message.eventId] = message;
        if (!hasChanged) return;
        // The starts to drop are copied to an array first, so that the loop does not enumerate the
        // dictionary it removes from.
        if (m_historyLeaderboards.TryGetValue(message.eventId, out var runs))
            foreach (long gone in runs.Keys.Where(start => !starts.Contains(start)).ToArray()) runs.Remove(gone);
        ChangedSignal.Dispatch();
    }

    public void Update(Resp.ScheduledEventHistoryLeaderboard page)
    {
        // Without a timeframe there is no start time to file the page under, so it is ignored.
        if (page.timeframe is not { } timeframe) return;
        if (!m_historyLeaderboards.TryGetValue(page.eventId, out var runs)) m_historyLeaderboards[page.eventId] = runs = [];
        if (!runs.TryGetValue(timeframe.eventStartTime, out var run))
            runs[timeframe.eventStartTime] = run = new(page.eventId, timeframe.eventStartTime, timeframe.eventEndTime);
        NotifyIf(run.Update(page));
    }

    /// <summary>
    /// Null if no event is defined, if the first id is empty, or if no timeframes have come for it.
    /// </summary>
    public List<Resp.ScheduledEventHistoryTimeframe>? GetHistoryTimeframes() =>
        GetStaticEventId() is { Length: > 0 } id ? m_historyTimeframes.GetValueOrNull(id)?.timeframes : null;

    /// <summary>The earliest one first.</summary>
    public void GetHistoryTimeFrames(List<Timeframe> outlist)
    {
        outlist.Clear();
        foreach (var timeframe in GetHistoryTimeframes() ?? []) outlist.Add(new(timeframe.eventStartTime, timeframe.eventEndTime));
        outlist.Sort();
    }

    /// <summary>
    /// True as soon as a past run is listed, even if no page of its leaderboard has been loaded.
    /// </summary>
    public bool HasAnyHistoryLeaderboard() => GetHistoryTimeframes() is { Count: > 0 };
    public bool ContainsTimeframe(long startTime) => FindTimeframe(startTime) != null;
    public long GetHistoryEndTime(long startTime) => FindTimeframe(startTime)?.eventEndTime ?? 0;
    /// <summary>All runs have the leagues of the definition.</summary>
    public int GetLeagueCountForHistory(long startTime) => GetStaticEventId() is { } id ? m_staticEventData[id].leagues.Count : 0;

    public int GetHistoryLeaderboardEntryCount(long startTime, int league) => FindRun(startTime)?.GetLeaderboardEntryCount(league) ?? 0;
    public bool GetHistoryLeaderboardEntry(long startTime, int league, int index, out Shr.PlayerInfo? player, out long score, out int rank) =>
        FindRun(startTime) is { } run
            ? run.GetLeaderboardEntry(league, index, out player, out score, out rank)
            : ScheduledEventBoards.GetNobody(out player, out score, out rank);

    Resp.ScheduledEventHistoryTimeframe? FindTimeframe(long startTime) => GetHistoryTimeframes()?.Find(t => t.eventStartTime == startTime);
    /// <summary>
    /// Null until a page of that run has been stored, even when the run is among the timeframes.
    /// </summary>
    ScheduledEventHistoryLeaderboards? FindRun(long startTime) =>
        GetStaticEventId() is { } id ? m_historyLeaderboards.GetValueOrDefault(id)?.GetValueOrDefault(startTime) : null;
}
