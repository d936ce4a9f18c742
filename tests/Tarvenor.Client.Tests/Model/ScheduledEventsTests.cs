/*
 * Checks how scheduled events, their stages, standings, leaderboards and history read through
 * IScheduledEventDataProvider after server messages have arrived. The constructor loads the
 * definitions, sets the static UiView.Data and initializes the model without events, and each test
 * then pushes what it needs. Run, Page and PushHistory build the messages, whose ids have to
 * agree: run 1 has the stages 11, 12 and 13, and Page always belongs to run 1. Tests move the time
 * by setting ServerTimeModel.CurrentTime.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Net;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Model;

public sealed class ScheduledEventsTests : IDisposable
{
    const long NOW = 1_000_000;

    readonly FeatureRig _rig = new(NOW);

    public ScheduledEventsTests()
    {
        _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        UiView.Data = _rig.Get<IUiLogicData>();         // the reminder's text is created as soon as an event is known
        Model.Initialize([]);
        // Noted last, so that nothing sent during the setup gets into the journal.
        _rig.Note<ScheduledEventModelChangedSignal>();
    }

    ScheduledEventModel Model => _rig.Get<ScheduledEventModel>();
    IScheduledEventDataProvider Data => _rig.Get<IScheduledEventDataProvider>();

    public void Dispose() => _rig.Dispose();

    /// <summary>There are two stages of 100 seconds, with a pause of 50 seconds between them.</summary>
    [Theory]
    [InlineData(-1, ScheduledEventState.Upcoming, -1, -1)]
    [InlineData(0, ScheduledEventState.Running, 0, 100)]
    [InlineData(99, ScheduledEventState.Running, 0, 1)]
    [InlineData(100, ScheduledEventState.Ended, -1, -1)]
    [InlineData(150, ScheduledEventState.Running, 1, 100)]
    [InlineData(250, ScheduledEventState.Ended, -1, -1)]
    public void Stages_follow_the_clock(int second, ScheduledEventState state, int stage, long remaining)
    {
        // A stage includes its start and excludes its end: at 99 one second remains, at 100 the
        // stage is over. The pause from 100 to 150 reads as Ended, just like the time after 250,
        // with -1 for both stage and remaining time.
        Push(Run(7, NOW));
        _rig.Get<ServerTimeModel>().CurrentTime = NOW + second;
        Assert.Equal((state, stage, remaining), (Data.GetState(), Data.GetCurrentStageIndex(), Data.GetRemainingStageTime()));
    }

    [Fact]
    public void An_ended_run_hides_the_next_one_until_it_is_removed()
    {
        // This run lasts 250 seconds and began 500 ago, so it is over, yet it stays the current
        // one beside run 2. Only the DELETE with its id makes way.
        Push(Run(1, NOW - 500));
        Push(Run(2, NOW + 500));
        Assert.Equal((1, true), (Data.GetUniqueId(), Data.IsEnded()));
        Push(new Resp.ScheduledEvent { id = 1 }, ServerActionType.DELETE);
        Assert.Equal((2, ScheduledEventState.Upcoming), (Data.GetUniqueId(), Data.GetState()));
    }

    [Fact]
    public void The_start_is_told_once()
    {
        Push(Run(1, NOW + 2));
        // Drops whatever the push itself has told, so that only signals from the checks count.
        _rig.Journal.Clear();
        for (int i = 0; i < 5; i++)
        {
            // The checks run at NOW + 0 to NOW + 4. The third is the first to find the run
            // started, and the two after it must stay silent.
            Model.CheckIfStateChanged();
            _rig.Get<ServerTimeModel>().CurrentTime++;
        }
        Assert.Equal(["ScheduledEventModelChanged"], _rig.Journal);
    }

    [Fact]
    public void Standings_and_boards_belong_to_a_stage_or_to_the_whole_run()
    {
        Push(Run(1, NOW));
        // Leagues count from 1 in messages and from 0 in the data, so league 2 is read back as 1.
        Push(new Resp.ScheduledEventGlobalPlayerData { eventId = 1, league = 2, points = 50, rank = 3, rankOffset = 2 });
        Push(new Resp.ScheduledEventStagePlayerData { eventId = 1, stageId = 12, points = 20, rank = 5, rankOffset = 4 });
        // Stage index 1 is the stage with id 12. Index 0 has no standing yet, so its rank is -1.
        Assert.Equal((1, 3, 50, -1, 5), (Data.GetLeague(), Data.GetOwnTotalLeaderBoardRank(), Data.GetCurrentMilestonePoints(1),
            Data.GetOwnLeaderBoardRank(0, 1), Data.GetOwnLeaderBoardRank(1, 1)));
        Assert.Equal((20, 0), (Data.GetCurrentMilestonePoints(1, 1), Data.GetCurrentMilestonePoints(1, 0)));       // only the own league is known

        // A stageId of 0 means the whole run. Its board is read under index 2, one past the two
        // known stages, while index 0 stays empty.
        Push(Page(stage: 0, total: 30));
        Push(Page(stage: 12, total: 20));
        Assert.Equal((30, 0, 20), (Data.GetLeaderBoardEntryCount(2, 1), Data.GetLeaderBoardEntryCount(0, 1), Data.GetLeaderBoardEntryCount(1, 1)));
        // Index 4 is the page's offset of 4 plus its first entry. Index 5 lies within the total of
        // 20 but has not been loaded, so the lookup still succeeds and gives a player with id -1.
        Assert.True(Data.GetLeaderBoardEntryData(1, 1, 4, out var player, out long score, out int rank));
        Assert.Equal(("Ann", 20, 5), (player.name, score, rank));
        Assert.True(Data.GetLeaderBoardEntryData(1, 1, 5, out player, out _, out _));
        Assert.Equal(-1, player.id);
    }

    [Fact]
    public void An_empty_board_is_no_news()
    {
        Push(Run(1, NOW));
        _rig.Journal.Clear();
        // Without entries and with a total of 0, the board reads the same as one that was never
        // received, so no signal may follow.
        Push(new Resp.ScheduledEventLeaderboard { eventId = 1, league = 1 });
        Assert.Empty(_rig.Journal);
    }

    [Fact]
    public void Past_boards_are_kept_as_long_as_their_run_is_listed()
    {
        string id = Data.GetStaticEventId()!;
        PushHistory(id, 300, 100);
        // The board is tied to its run by the start time 100 alone, and league 1 is read below as
        // index 0.
        Push(new Resp.ScheduledEventHistoryLeaderboard { eventId = id, league = 1, totalCount = 8, timeframe = new() { eventStartTime = 100 } });
        _rig.Journal.Clear();
        // The same runs in another order are no change. Once 500 is added, the timeframes come out
        // sorted by start, and the board of 100 is still there.
        PushHistory(id, 100, 300);
        Assert.Empty(_rig.Journal);
        PushHistory(id, 100, 300, 500);
        var timeframes = new List<Timeframe>();
        Data.GetHistoryTimeFrames(timeframes);
        Assert.Equal([100, 300, 500], timeframes.ConvertAll(t => t.StartTime));
        Assert.Equal(8, Data.GetHistoryLeaderboardEntryCount(100, 0));
        // The run that started at 100 is no longer listed, so its board goes too and the count
        // falls back to 0.
        PushHistory(id, 300, 500);
        Assert.Equal(0, Data.GetHistoryLeaderboardEntryCount(100, 0));
    }

    [Theory]
    [InlineData(UiScheduledEventStageActionButtonType.Gather, WmEntityType.FarmingGround)]
    [InlineData(UiScheduledEventStageActionButtonType.KillMonsters, WmEntityType.Monster)]
    public void Buttons_lead_to_the_hunt(UiScheduledEventStageActionButtonType button, WmEntityType target)
    {
        // No event has been pushed here, so the target follows from the button alone.
        _rig.Get<ScheduledEventCallToActionSignal>().Dispatch(button);
        Assert.Equal(target, _rig.Get<IUiSelectionModel>().SelectedWatchtowerMode);
    }

    /// <summary>
    /// Stage ids derive from the run's id, and the stages are listed out of order. The tests expect
    /// 11 at index 0 and 12 at index 1, so the model has to sort by start and pass over the stage
    /// whose stageId it does not know.
    /// </summary>
    static Resp.ScheduledEvent Run(long id, long start) => new()
    {
        id = id,
        eventId = "EVENT_FLOOD_FESTIVAL",
        startTime = start,
        endTime = start + 250,
        stages =
        [
            new() { id = id * 10 + 2, stageId = "STAGE_HUNT", startTime = start + 150, endTime = start + 250 },
            new() { id = id * 10 + 3, stageId = "STAGE_OF_ANOTHER_VERSION", startTime = start, endTime = start + 50 },
            new() { id = id * 10 + 1, stageId = "STAGE_GROWTH", startTime = start, endTime = start + 100 },
        ],
    };

    /// <summary>
    /// The single entry has rank 5 at offset 4, because ranks count from 1 and offsets from 0.
    /// </summary>
    static Resp.ScheduledEventLeaderboard Page(long stage, int total) => new()
    {
        eventId = 1,
        stageId = stage,
        league = 2,
        totalCount = total,
        offset = 4,
        entries = [new() { playerInfo = new() { id = 9, name = "Ann" }, points = 20, rank = 5 }],
    };

    void PushHistory(string id, params long[] starts) => Push(new Resp.ScheduledEventHistoryTimeframes
    {
        eventId = id,
        timeframes = [.. starts.Select(s => new Resp.ScheduledEventHistoryTimeframe { eventStartTime = s, eventEndTime = s + 50 })],
    });

    void Push(object message, ServerActionType action = ServerActionType.SAVE) => _rig.Push<IScheduledEventService>(message, action);
}
