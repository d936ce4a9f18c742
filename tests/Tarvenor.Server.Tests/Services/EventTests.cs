/*
 * Checks the weekly event: which deeds earn points in which stage, how milestones and ranks are
 * rewarded, and how one run follows another. Many tests first call Hold, which replaces the
 * announced run by one with a single stage, then do something real or book points with Earn, and
 * move the clock. StageStanding and RewardReports then ask the server for the result as a client
 * would. StageStanding reads the first stage of the first run, so it belongs after Hold.
 */
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Tests.Services.Battles;

namespace Tarvenor.Server.Tests.Services;

/// <summary>The tests begin on a Friday at 8:00, in the fourth stage of the weekly event.</summary>
public sealed class EventTests : BattleTest
{
    const string FLOOD = "EVENT_FLOOD_FESTIVAL";
    const Shr.TroopId TOWERS = Shr.TroopId.TroopId_FORTIFICATION_T1_DAMAGER;
    const int DAY = 86_400, HOUR = 3600;

    /// <summary>Covers all actions of a stage or a daily task. A beast of level 1 is worth 50 points, and so is each of its one or two materials.</summary>
    [Theory]
    [InlineData("STAGE_GROWTH", "BUILDINGS_UPGRADED", 1, 100)]
    [InlineData("STAGE_GROWTH", "DIVINE_POWER_FINISHED", 1, 100)]
    [InlineData("STAGE_TRAINING", "TROOPS_TRAINED", 20, 60)]
    [InlineData("STAGE_TRAINING", "FORTIFICATIONS_BUILT", 10, 30)]
    [InlineData("STAGE_HARVEST", "GOLD_FARMED", 300, 300)]
    [InlineData("STAGE_HUNT", "MONSTERS_KILLED", 1, 100, 50)]
    [InlineData("STAGE_HARVEST", "MONSTERS_KILLED", 1, 0)]
    public async Task Deeds_count_in_their_stage_and_for_their_task(string stage, string task, int actions, int points, int luck = 0)
    {
        // The stage must be in place before the deed, and the hour gives building, training or
        // marching time to finish.
        await Hold(stage);
        await Do(task);
        Clock.Advance(HOUR);
        // Only the hunt depends on luck: 50 for the beast and 50 or 100 for its materials make 100
        // to 150.
        Assert.InRange((await StageStanding()).points, points, points + luck);
        // The daily task counts in any stage. In the last case, a beast killed during the harvest
        // earns no points but still counts as one kill.
        Assert.Equal(actions, (await State()).dailyPlayerActivityDynamicData!.dailyPlayerActivities.Single(activity => activity.activityType == task).value);
    }

    /// <summary>With a hospital, most of them are only wounded.</summary>
    [Fact]
    public async Task Defeated_enemies_count_by_their_tier_as_many_as_the_report_tells()
    {
        await Hold("STAGE_BATTLE");
        await Change(_ => Server.Get<BuildingBook>().Add(Them, slot: 30, Shr.BuildingType.BuildingType_HOSPITAL, level: 5));
        await Garrison(Me, (SPEARS, 100));
        await Garrison(Them, (SPEARS, 50));
        await Send(Attack(TheirCity, (SPEARS, 100)));
        Clock.Advance(THERE);
        var fight = (await ReportOf(Player, Shr.ReportType.ReportType_BATTLE_REPORT)).report!.battleReport!;
        // Everyone who did not survive unhurt counts, also the wounded, who are not dead.
        int defeated = fight.defender!.statistics.Sum(troops => troops.summary!.initialAmount - troops.summary.survivingAmount);
        // Without any wounded, the test could not tell whether they count.
        Assert.Contains(fight.defender.statistics, troops => troops.summary!.injuredAmount > 0);
        // Each spearman is worth 5 points, so 40 defeated would make 200 points and raise the
        // statistic by 40.
        Assert.Equal((5 * defeated, defeated), ((await StageStanding()).points, (await State()).stats.Single(stat => stat.type == "TROOPS_KILLED").value));
    }

    [Fact]
    public async Task Enemies_in_dungeons_count_too()
    {
        await Hold("STAGE_BATTLE");
        int killed = 0;
        // Calls the battlefield directly, without a march. The defender has owner 0, so there is
        // no player on the other side.
        await Server.Step(push => killed = Server.Get<Battlefield>()
            .Fight([new(Me, [(SPEARS, 100)], null, [], 0)], [new(Owner: 0, [(SPEARS, 50)], null, [], 0)], Home, push)
            .Outcome.Defender.Troops.Sum(fate => fate.Killed + fate.Raised));
        // Without this, the next line would also hold for a fight in which nobody fell, as 0 = 5 *
        // 0.
        Assert.True(killed > 0);
        Assert.Equal(5 * killed, (await StageStanding()).points);
    }

    /// <summary>The one soldier of an ally has done next to nothing.</summary>
    [Fact]
    public async Task Enemies_whom_the_guardian_of_an_empty_city_has_defeated_count_too()
    {
        await Hold("STAGE_BATTLE");
        var guardian = new GuardianRow { Owner = Me, Key = "MONSTER_HEALER_TREE", Level = 20 };
        int defeated = 0;
        await Server.Step(push => defeated = Server.Get<Battlefield>()
            .Fight([new(Them, [(SPEARS, 100)], null, [], 0)],
                [new(Me, [], guardian, [], 0), new(Server.Get<BotRoster>().All.First().Id, [(SPEARS, 1)], null, [], 0)], Home, push)
            .Outcome.Attacker.Troops.Sum(fate => fate.Initial - fate.Surviving));
        // One of the defeated is not credited to the player, so at least two are needed for a
        // share above zero.
        Assert.True(defeated > 1);
        // If 30 attackers are defeated, for example, the player gets 29 of them and 145 points.
        Assert.Equal((5 * (defeated - 1), defeated - 1),
            ((await StageStanding()).points, (await State()).stats.Single(stat => stat.type == "TROOPS_KILLED").value));
    }

    [Fact]
    public async Task Risen_undead_count_like_trained_troops()
    {
        await Hold("STAGE_TRAINING");
        await Garrison(Me, (SPEARS, 100));
        await Garrison(Them, (SPEARS, 100));
        await Send(Attack(TheirCity, (SPEARS, 100)));
        Clock.Advance(THERE);
        var fight = (await ReportOf(Player, Shr.ReportType.ReportType_BATTLE_REPORT)).report!.battleReport!;
        // The undead are listed with the attacker's side of the report, since they rise for the
        // player.
        int risen = fight.attacker!.zombiesCreated.Sum(undead => undead.amount);
        Assert.True(risen > 0);
        // 3 points each is also what a trained soldier earns: 20 of them make 60 in the test of
        // the deeds.
        Assert.Equal(3 * risen, (await StageStanding()).points);
        Assert.Empty((await State()).events);       // at this hour, a contest rewards training
    }

    [Fact]
    public async Task Points_pass_milestones_and_neighbours_and_each_reward_comes_once()
    {
        await Hold("STAGE_GROWTH");
        var none = await StageStanding();
        // Before the first point the player is not on the board: rank 0, and -1 as there is no
        // position to page to.
        Assert.Equal((0L, 0, -1), (none.points, none.rank, none.rankOffset));
        await Earn(4500);
        var early = await StageStanding();
        Assert.Equal(2, await RewardReports());             // for 1000 and 4000 points
        // The stage made by Hold lasts five days, so the board is read an hour before it closes.
        Clock.Advance(5 * DAY - HOUR);
        var late = await StageStanding();
        // The player has earned nothing in the meantime, so a higher rank number means that others
        // have gained points and passed.
        Assert.True(early.rank < late.rank, $"neighbours have not passed: {early.rank}, {late.rank}");

        // rankOffset is the player's position on the board, so a page of one entry from there must
        // hold the player.
        var page = new Req.Range { offset = late.rankOffset, limit = 1 };
        var board = await Player.Ask<Resp.ScheduledEventLeaderboard>("events/leaderboards/list",
            new Req.ScheduledEventLeaderBoardPageRequest { eventId = late.eventId, stageId = late.stageId, league = 1, pageInfo = page });
        Assert.Equal((Me, 4500L), (board.entries.Single().playerInfo!.id, board.entries.Single().points));
    }

    /// <summary>The player can be online or offline at the end of a stage or event.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_week_ends_with_its_ranks_and_the_next_one_follows(bool isAway)
    {
        var run = Assert.Single((await State()).scheduledEvents);
        await Earn(1_000_000);
        // The reports for milestones are counted first, so that only what the end adds is compared
        // later.
        int milestones = await RewardReports();
        // In one case the server is down when stage and event end, and has to catch up after the
        // restart.
        if (isAway) await Restart(hoursLater: 48);
        else Clock.Advance(48 * HOUR);
        if (isAway) await Player.Enter();
        Assert.Equal(milestones + 2, await RewardReports());         // the first rank in the stage and in the event
        // The ids lie as far apart as the runs, seven days in seconds. For a while the finished
        // run is still announced beside the next one.
        Assert.Equal([run.id, run.id + 7 * DAY], (await State()).scheduledEvents.Select(announced => announced.id));

        Clock.Advance(DAY);
        // A day later the finished run is gone from the announcements and can only be found in the
        // history.
        Assert.Equal(run.id + 7 * DAY, Assert.Single((await State()).scheduledEvents).id);
        var history = await Player.Ask<Resp.ScheduledEventHistoryTimeframes>("events/leaderboards/history/timeframes",
            new Req.ScheduledEventHistoryTimeframesRequest { eventId = FLOOD });
        // The history also has a run from the week before, in which this player took no part.
        Assert.Equal([run.startTime - 7 * DAY, run.startTime], history.timeframes.Select(timeframe => timeframe.eventStartTime));
        var board = await Player.Ask<Resp.ScheduledEventHistoryLeaderboard>("events/leaderboards/history/list",
            new Req.ScheduledEventHistoryLeaderboardPageRequest
            {
                eventId = FLOOD,
                league = 1,
                eventStartTime = run.startTime,
                pageInfo = new() { limit = 3 },
            });
        Assert.Equal((Me, 3), (board.entries[0].playerInfo!.id, board.entries.Count));
    }

    [Fact]
    public async Task The_end_of_a_stage_tells_its_final_rank()
    {
        await Earn(500);
        var stages = (await State()).scheduledEvents[0].stages;
        // The player enters again before the clock moves, and the pushes of the stage's end are
        // read afterwards.
        await Player.Enter();
        Clock.Advance(16 * HOUR);
        List<Resp.ScheduledEventStagePlayerData> told = [];
        // The standings can come in several batches, so they are collected until the one for the
        // next stage, the fifth, has arrived.
        while (!told.Exists(standing => standing.stageId == stages[4].id))
            told.AddRange((await Player.HearPush()).Select(push => push.Message).OfType<Resp.ScheduledEventStagePlayerData>());
        // Index 3 is the fourth stage, in which the points were earned. A rank above 0 shows that
        // its result was sent as well.
        Assert.Contains(told, standing => standing.stageId == stages[3].id && standing.rank > 0);
    }

    [Fact]
    public async Task Developers_replace_the_event_without_paying_for_the_old_one()
    {
        await Earn(500);
        // The event is started anew while the old run holds 500 points for the player.
        await Server.Developer.Run(Me, "events/start", ("eventId", FLOOD), ("stageSeconds", 1000));
        var run = Assert.Single((await State()).scheduledEvents);
        // With stages of 1000 seconds, the new run began 500 seconds ago, in the middle of its
        // first stage.
        Assert.Equal((FLOOD, (long)START - 500), (run.eventId, run.startTime));
        Clock.Advance(3 * DAY);
        // Neither the replaced run nor the new one, in which the player did nothing, may pay a
        // reward.
        Assert.Equal(0, await RewardReports());
        Assert.True((await State()).scheduledEvents.Single().startTime > (long)Clock.Exact);
    }

    /// <summary>
    /// Does the deed that belongs to a daily task, in the amount the theory expects. Most deeds are
    /// only begun here, so the caller must advance the clock. A task without a case would do
    /// nothing and fail the caller's assertions.
    /// </summary>
    async Task Do(string task)
    {
        switch (task)
        {
            case "BUILDINGS_UPGRADED":
                await Player.Ask("buildings/upgrade", new Req.Building { slotId = 25 });
                break;
            case "DIVINE_POWER_FINISHED":
                // The palace is set to the level first, because the new player's city is too small
                // for the request.
                await SetLevel(Shr.BuildingType.BuildingType_PALACE, 3);
                await Player.Ask("divinepower/upgrade", new Req.DivinePower { id = "DP_FOOD_PRODUCTION_1" });
                break;
            case "TROOPS_TRAINED":
                await Player.Ask("troops/produce", new Req.Troop { troopId = SPEARS, amount = 20 });
                break;
            case "FORTIFICATIONS_BUILT":
                await SetLevel(Shr.BuildingType.BuildingType_PALACE, 5);
                await Player.Ask("troops/produce", new Req.Troop { troopId = TOWERS, amount = 10 });
                break;
            case "GOLD_FARMED":
                await Send(Gather(await PlaceGround()));
                break;
            case "MONSTERS_KILLED":
                await Send(Hunt(await PlaceBeast()));
                break;
        }
    }

    /// <summary>Replaces the event by one with a single stage that has just begun.</summary>
    Task Hold(string stage) => Change(world =>
    {
        // The rows are copied into an array first, because the table must not change while it is
        // being enumerated.
        foreach (var run in world.Table<EventRunRow>().Of(0).ToArray()) world.Table<EventRunRow>().Remove(run);
        // The jobs planned for the old run go too, or they would later act on a run that no longer
        // exists.
        foreach (var job in world.Table<JobRow>().Of(0).Where(job => job.Kind.StartsWith("event_", StringComparison.Ordinal)).ToArray())
            world.Table<JobRow>().Remove(job);
        // The start serves as key and id as well, as the ids of runs are times in seconds.
        long start = world.Now;
        world.Table<EventRunRow>().Add(0, start, new()
        {
            Id = start,
            EventId = FLOOD,
            StartAt = start,
            EndAt = start + 5 * DAY,
            Stages = [new(start, stage, start, start + 5 * DAY)],
        });
    });

    Task Earn(long points) => Server.Step(_ =>
    {
        var events = Server.Get<EventBook>();
        // Books points for the first action that the current stage rewards, so the caller need not
        // know the stage. There must be a stage at this moment.
        events.Count(Me, events.Definition(events.Announced.First().StageAt((long)Clock.Exact)!).triggerActions[0], points);
    });

    async Task<Resp.ScheduledEventStagePlayerData> StageStanding()
    {
        var run = (await State()).scheduledEvents[0];
        return await Player.Ask<Resp.ScheduledEventStagePlayerData>("events/playerinfo/stage",
            new Req.ScheduledEventPlayerDataRequest { eventId = run.id, stageId = run.stages[0].id });
    }

    async Task<int> RewardReports() =>
        (await Player.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 100 }))
        .headers.Count(header => header.reportType == Shr.ReportType.ReportType_SCHEDULED_EVENT_REPORT);
}
