/*
 * Compares the client's data on events and daily tasks with what the server's calendar does.
 * Commands start events or move the server's clock, and the tests then wait until the client's
 * data providers show the change. Only the last test opens a dialog, because there the requests
 * made for an open screen matter.
 */
using System.Collections.Concurrent;
using Tarvenor.Model.DailyRewards;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests how the client follows the server's event calendar. The game begins on a Monday at noon.</summary>
public sealed class EventTests : IDisposable
{
    readonly PlayRig _play = new();

    IScheduledEventDataProvider Event => _play.Get<IScheduledEventDataProvider>();
    IDailyRewardsDataProvider Day => _play.Get<IDailyRewardsDataProvider>();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void An_event_goes_through_its_stages_and_makes_room_for_the_next()
    {
        _play.PlayUntilCity();
        Assert.Equal(ScheduledEventState.Upcoming, Event.GetState());
        // Noted before the command, since the started event takes the place of the upcoming one.
        long next = Event.GetUniqueId();
        _play.Command("events/start", ("eventId", "EVENT_CROWN_TRIALS"), ("stageSeconds", 20));
        _play.Until(() => Event.GetState() == ScheduledEventState.Running, "running");
        Assert.Equal(("EVENT_CROWN_TRIALS", 0), (Event.GetEventId(), Event.GetCurrentStageIndex()));

        // Stages count from 0, so index 4 is the last of five. With 20 seconds each, the event
        // lasts 100 seconds.
        _play.Until(() => Event.GetCurrentStageIndex() == 4, "in the last stage");
        _play.Until(() => Event.GetCurrentMilestonePoints(4, Event.GetLeague()) == 0, "with nothing earned there");
        _play.Until(Event.IsEnded, "over");
        Assert.Equal(5, Event.GetStageCount());
        Skip(86_400);
        _play.Until(() => Event.GetUniqueId() == next, "followed by the event of the week");
    }

    [Fact]
    public void Midnight_begins_a_new_day_of_tasks_for_a_player_who_is_there()
    {
        _play.PlayUntilCity();
        // Leads to 20 seconds before midnight, less the time that the login took.
        Skip(12 * 3600 - 20);
        _play.Until(() => Day.GetRemainingSecondsUntilReset() is > 0 and < 20, "shortly before midnight");
        // A new day has 86,400 seconds, so more than 86,000 can only be seen after the reset.
        _play.Until(() => Day.GetRemainingSecondsUntilReset() > 86_000, "the next day");
        // The new day must count the player as logged in although he never left.
        Assert.Equal(1, _play.Get<DailyRewardsModel>().GetReachedActions(DailyRewardsTaskType.Login));
    }

    [Fact]
    public void A_silent_login_refreshes_the_standings_that_the_open_affairs_show()
    {
        _play.PlayUntilCity();
        _play.Command("events/start", ("eventId", "EVENT_CROWN_TRIALS"), ("stageSeconds", 1000));
        _play.Until(Event.IsRunning, "running");
        UiView.DialogManager!.OpenByType(DialogType.Affairs, closeOthers: true, overrideAddToHistory: false);
        _play.WaitFor(DialogType.Affairs);
        var asked = new ConcurrentQueue<string>();
        // Set only after the dialog is open, so the queue holds just the later requests. The
        // server calls this from its own threads, hence the concurrent queue. False lets each
        // request go on as usual.
        _play.Server.Disturb = http =>
        {
            asked.Enqueue(http.Request.Path.Value!);
            return Task.FromResult(false);
        };
        _play.Server.EndAllSessions();
        _play.Until(() => asked.Contains("/events/playerinfo/global") && asked.Contains("/events/playerinfo/stage"), "asked again");
    }

    /// <summary>
    /// The client is reloaded after the jump, so it starts afresh with the new time.
    /// </summary>
    void Skip(int seconds)
    {
        _play.Command("clock/advance", ("seconds", seconds));
        _play.Reload();
    }
}
