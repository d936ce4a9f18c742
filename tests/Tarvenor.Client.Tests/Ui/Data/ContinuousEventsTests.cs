/*
 * Tests which continuous events the provider lists as running, and in which order. The constructor
 * loads the server's definitions and a palace, whose level selects the player's bracket in the
 * timetable. Tests push events as the server would and read the merged list through Running.
 * Pushed events come first, and the timetable fills in the rest.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Data;

/// <summary>The test begins on a Friday at 8:00, when the timetable has a daily event, one for the alliance, and one until noon.</summary>
public sealed class ContinuousEventsTests : IDisposable
{
    const long NOW = 1_800_000_000;
    const int HOUR = 3600;

    readonly FeatureRig _rig = new(NOW);

    public ContinuousEventsTests()
    {
        _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        // Level 6 belongs to bracket 2, so the timetable offers the events ending in "_2".
        _rig.Push<IBuildingsService>(new Resp.Building { buildingId = 1, slotId = 1, buildingType = Shr.BuildingType.BuildingType_PALACE, level = 6 });
    }

    IContinuousEventsDataProvider Events => _rig.Get<IContinuousEventsDataProvider>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void The_timetable_fills_in_for_events_without_points()
    {
        Assert.Equal(["FORTIFY_2", "UNDER_CONSTRUCTION_2", "MILITARY_MIGHT_2"], Running().Select(id => id.m_eventId));

        // The palace level has increased since the beginning of this event, so the player's current bracket has another timetable.
        _rig.Push<IContinuousEventsService>(new Resp.GameEvent
        {
            eventId = "MILITARY_MIGHT_1",
            bracket = 1,
            achievedPoints = 70,
            startTime = NOW - 2 * HOUR,
            endTime = NOW + 4 * HOUR,
            type = Resp.GameEventType.GameEventType_SOLO,
            scheduleType = Resp.GameEventScheduleSourceType.GameEventScheduleSourceType_HOURLY,
        });
        var running = Running();
        // The pushed event takes the place of MILITARY_MIGHT_2 although its id and bracket differ,
        // so the list keeps three entries.
        Assert.Equal(["MILITARY_MIGHT_1", "FORTIFY_2", "UNDER_CONSTRUCTION_2"], running.Select(id => id.m_eventId));
        Assert.Equal((70L, 4 * HOUR, UiContinuousEventType.Solo),
            (Events.GetAchievedPoints(running[0]), Events.GetRemainingTime(running[0]), Events.GetEventType(running[0])));
        // At 8:00 a daily event has 16 hours left until midnight.
        Assert.Equal((UiContinuousEventType.Alliance, 16 * HOUR), (Events.GetEventType(running[2]), Events.GetRemainingTime(running[2])));
    }

    [Fact]
    public void An_event_with_points_leaves_the_others_their_places_in_whatever_order_the_timetable_names_them()
    {
        var definitions = StaticDataBuilder.Build(new(1));
        // Reversing changes the definitions themselves, which is why this test builds its own and
        // loads them over those of the constructor.
        foreach (var day in definitions.eventSchedule!.bracketSchedules.SelectMany(bracket => bracket.daySchedule)) day.events.Reverse();
        _rig.Get<StartupDataModel>().Initialize(definitions, "");
        _rig.Push<IContinuousEventsService>(new Resp.GameEvent
        {
            eventId = "UNDER_CONSTRUCTION_2",
            bracket = 2,
            startTime = NOW - 8 * HOUR,
            endTime = NOW + 16 * HOUR,
            type = Resp.GameEventType.GameEventType_ALLIANCE,
            scheduleType = Resp.GameEventScheduleSourceType.GameEventScheduleSourceType_DAILY,
        });
        // Reversed, the timetable names MILITARY_MIGHT_2, UNDER_CONSTRUCTION_2 and FORTIFY_2. The
        // pushed event moves to the front, and the other two keep that order.
        Assert.Equal(["UNDER_CONSTRUCTION_2", "MILITARY_MIGHT_2", "FORTIFY_2"], Running().Select(id => id.m_eventId));
    }

    /// <summary>
    /// The provider fills a list that the caller supplies, so each call here passes a new one.
    /// </summary>
    List<ContinuousEventIdentifier> Running()
    {
        var running = new List<ContinuousEventIdentifier>();
        Events.GetRunningEvents(running);
        return running;
    }
}
