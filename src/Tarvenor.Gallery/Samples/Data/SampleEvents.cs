/*
 * Supplies two kinds of events. Fill adds a daily solo event that suits the player's palace level,
 * and Select makes a running event of a given type the current selection. Schedule, called only by
 * previews that need it, builds a staged event with the player's results, leaderboards and history
 * around the current server time. Its records refer to each other by ids derived from RUN, while
 * the history is filed under EVENT.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>The events of the sample player: those of the timetable, and a scheduled one for the screens that show it.</summary>
sealed class SampleEvents : ISampleData
{
    /// <summary>
    /// The stages take the ids that follow RUN, 72 to 75, so that they differ from the event's own.
    /// </summary>
    const long RUN = 71, DAY = 86_400, HOUR = 3_600;
    const int LEAGUE = 2, PLAYERS = 60, OWN_RANK = 12, PALACE = 14;
    const string EVENT = "EVENT_RIVER_GAMES";

    static readonly string[] s_stages = ["STAGE_GROWTH", "STAGE_HARVEST", "STAGE_HUNT", "STAGE_BATTLE"];
    static readonly string[] s_names = ["Amenirdis", "Khepri", "Teos", "Iset", "Nakht", "Merit", "Sabaf", "Henut"];

    public void BindDoubles(Binder binder) => binder.Substitute<IScheduledEventService, SampleScheduledEventService>();

    public void Fill(Binder binder, long now)
    {
        // The event id ends in this bracket, so StartupDataModel must have its data before Fill
        // runs.
        int bracket = binder.Get<StartupDataModel>().GetBracketByPalaceLevel(PALACE);
        binder.Get<ContinuousEventsModel>().Initialize([Joined("HUNT_BEASTS", bracket, now)]);
    }

    /// <summary>Announces the scheduled event. Its stages last a day each.</summary>
    /// <param name="hours">Hours from now to its start. By default its second stage is running.</param>
    public static void Schedule(int hours = -29)
    {
        long now = UiView.Data.ServerTimeModel.CurrentTime;
        var model = Context.Root!.Binder.Get<ScheduledEventModel>();
        // Starts from an empty list before the new event is added.
        model.Initialize([]);
        Schedule(model, now, now + hours * HOUR);
    }

    /// <summary>Chooses the event that the screens of a single event show.</summary>
    public static void Select(UiContinuousEventType type = UiContinuousEventType.Solo)
    {
        var running = new List<ContinuousEventIdentifier>();
        UiView.Data.ContinuousEventsDataProvider.GetRunningEvents(running);
        // If no event of the type is running, Find returns the default value and that becomes the
        // selection.
        UiView.SelectionModel.SelectedEvent = running.Find(id => id.m_eventType == type);
    }

    static Resp.GameEvent Joined(string family, int bracket, long now) => new()
    {
        id = 1,
        eventId = $"{family}_{bracket}",
        type = Resp.GameEventType.GameEventType_SOLO,
        scheduleType = Resp.GameEventScheduleSourceType.GameEventScheduleSourceType_DAILY,
        startTime = now / DAY * DAY,
        endTime = now / DAY * DAY + DAY,
        bracket = bracket,
        achievedPoints = 1_100L * bracket,
        currentMilestone = 1,
    };

    static void Schedule(ScheduledEventModel model, long now, long firstStage)
    {
        model.Update(new Resp.ScheduledEvent
        {
            id = RUN,
            eventId = EVENT,
            startTime = firstStage,
            endTime = firstStage + s_stages.Length * DAY,
            stages = [.. s_stages.Select((id, i) => new Resp.ScheduledEventStage
            {
                id = RUN + 1 + i,
                stageId = id,
                startTime = firstStage + i * DAY,
                endTime = firstStage + (i + 1) * DAY,
            })],
        });
        model.Update(new Resp.ScheduledEventGlobalPlayerData { eventId = RUN, league = LEAGUE, points = 9_400, rank = OWN_RANK, rankOffset = OWN_RANK - 1 });
        // Only stages that have begun get results and a leaderboard. With the default start these
        // are the first two, with 2,600 and 4,700 points; with a start in the future there are
        // none.
        for (int i = 0; i < s_stages.Length && firstStage + i * DAY <= now; i++)
        {
            model.Update(new Resp.ScheduledEventStagePlayerData
                { eventId = RUN, stageId = RUN + 1 + i, points = 2_600 + 2_100 * i, rank = OWN_RANK + i, rankOffset = OWN_RANK + i - 1 });
            model.Update(new Resp.ScheduledEventLeaderboard { eventId = RUN, stageId = RUN + 1 + i, league = LEAGUE, totalCount = PLAYERS,
                entries = Ranked(9_000) });
        }
        // Without a stageId this is the leaderboard of the whole event.
        model.Update(new Resp.ScheduledEventLeaderboard { eventId = RUN, league = LEAGUE, totalCount = PLAYERS, entries = Ranked(31_000) });
        // Both past runs last four days, as long as the four stages do.
        var past = new Resp.ScheduledEventHistoryTimeframe { eventStartTime = now - 28 * DAY, eventEndTime = now - 24 * DAY };
        var earlier = new Resp.ScheduledEventHistoryTimeframe { eventStartTime = now - 56 * DAY, eventEndTime = now - 52 * DAY };
        model.Update(new Resp.ScheduledEventHistoryTimeframes { eventId = EVENT, timeframes = [past, earlier] });
        model.Update(new Resp.ScheduledEventHistoryLeaderboard { eventId = EVENT, league = LEAGUE, totalCount = PLAYERS, entries = Ranked(27_000),
            timeframe = earlier });
    }

    /// <summary>
    /// Points drop by 140 per rank, so the 60th has 8,260 less than the best; a smaller best would
    /// bring the last ones below zero. The row at index 11 is the player's own. The others take ids
    /// from 100 up, so they stay distinct although the eight names repeat, and every third index
    /// has an alliance.
    /// </summary>
    static List<Resp.ScheduledEventLeaderboardEntry> Ranked(long best) =>
    [
        .. Enumerable.Range(0, PLAYERS).Select(i => new Resp.ScheduledEventLeaderboardEntry
        {
            rank = i + 1,
            points = best - 140 * i,
            playerInfo = i == OWN_RANK - 1
                ? new() { id = 7, name = "Neferu" }
                : new() { id = 100 + i, name = s_names[i % s_names.Length], alliance = i % 3 == 0 ? new() { id = 3, tag = "NILE" } : null },
        }),
    ];
}
