/*
 * Plays out fights over alliance buildings: attack, occupation, destruction, recapture, rallies
 * and spying. A test usually places a building, sends a march, advances the clock by the travel
 * time and then reads the building's info and the reports. Attack shortens this by sending a rally
 * attack without its waiting time. Where a battle is not the point, tests edit the site and its
 * marches or use developer commands. Many checks depend on the state left by the step before, so
 * the order of steps matters.
 */
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.AllianceBuildingAction;
using static Tarvenor.Proto.Shared.AllianceBuildingState;
using static Tarvenor.Proto.Shared.AllianceBuildingType;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Tests.Services.AllianceBuildings;

public sealed class BuildingAttackTests : BuildingTest
{
    /// <summary>
    /// BOTS is the id of the alliance that owns the enemy buildings. The others are seconds: how
    /// far the clock moves for a march to arrive, and how long a rally gathers before it leaves.
    /// </summary>
    const int BOTS = 1, ONE_WAY = 100, WAIT = 300;

    /// <summary>
    /// Follows one gold mine through its whole life: a failed attack, a successful one, the
    /// destruction by an ally and the rebuilding by the bots.
    /// </summary>
    [Fact]
    public async Task An_alliance_takes_an_enemys_building_and_tears_it_down()
    {
        long mine = await Build(AllianceBuildingType_GOLD_MINE, BOTS);
        var info = await Info(Player, mine);
        Assert.Equal((AllianceBuildingAction_ATTACK, 0), (info.possibleActions.Single(), info.currentTroopCapacity));
        // Tearing down is refused as long as the building has not been taken.
        Assert.Equal(WRONG_STATE, await CodeOf(Player, "march/send", Order(MarchType_DESTRUCT, mine)));

        // The guards are still there, so this attack is lost and the mine stays active.
        await Attack(mine);
        Assert.Contains(await Reports(Player), summary => summary is >= ReportSummary_FAILURE_ATTACKING_CITY_BY_DOMINANCE
            or ReportSummary_FAILURE_ATTACKING_CITY_NO_SURVIVORS or ReportSummary_FAILURE_ATTACKING_CITY_BY_EXTREME_DOMINANCE);
        Assert.Equal(AllianceBuildingState_ACTIVE, (await Info(Player, mine)).state);

        // The second attack needs fresh troops and an empty building. The site is marked as having
        // lost its guards now, and the marches stationed there are removed.
        await Give(ME, 1000);
        await ChangeSite(mine, site => site.GuardsLostAt = (long)Clock.Exact);
        await SendGuardsHome(mine);
        await Attack(mine);
        // Asked by the friend, to show that the occupation belongs to the whole alliance and not
        // just to the attacker.
        info = await Info(Friend, mine);
        Assert.Equal((AllianceBuildingState_INVADED, Alliance, AllianceBuildingAction_DESTRUCT),
            (info.state, info.invaderAlliance!.id, info.possibleActions.Single()));

        // The player's army stands in the building while the friend tears it down, so the two
        // later get different reports, as invader and as destroyer.
        await Guard(mine);
        var order = Order(MarchType_DESTRUCT, mine);
        order.confirmedShieldLoss = true;
        await Friend.Ask<Resp.ExtendedMarch>("march/send", order);
        Clock.Advance(ONE_WAY);
        // One army at work removes one point per second, so the 50,000 seconds that follow take
        // away up to 50,000 points.
        Assert.Equal(-1, (await Info(Player, mine)).constructionPointsPerSecond);
        Clock.Advance(50_000);
        Assert.Equal(UNKNOWN_ID, await CodeOf(Player, "alliance/building/info", new Req.Placeable { id = mine }));
        Assert.Contains(ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND_FOR_DESTROYER, await Reports(Friend));
        Assert.Contains(ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND_FOR_INVADER, await Reports(Player));
        // The friend's army walks home. All 1000 spears are back, so the destruction costs no
        // troops.
        Clock.Advance(ONE_WAY);
        Assert.Equal(1000, (await Friend.Ask<Resp.DynamicStartupData>("load/current")).cityTroops.Single(troop => troop.troopId == SPEARS).amount);

        Assert.False(await HaveMine());
        Clock.Advance(86_400);
        Assert.True(await HaveMine(), "bots build again what they have lost");

        // Searches the server's own records, because the old id is unknown by now and a rebuilt
        // mine need not have the same one.
        Task<bool> HaveMine() => Server.Run(_ =>
            Server.Get<AllianceBuildingBook>().Of(BOTS).Exists(building => building.Building == AllianceBuildingType_GOLD_MINE));
    }

    /// <summary>
    /// Covers the owner's side: an occupied citadel is recaptured, repaired and active again.
    /// </summary>
    [Fact]
    public async Task A_building_that_was_taken_back_has_to_be_repaired()
    {
        long citadel = await Build(AllianceBuildingType_CITADEL, Alliance);
        // Puts the citadel under the bots' control without a battle. Its points are set to 49,000,
        // so that the repair below can end within 1000 seconds of the army's arrival.
        await ChangeSite(citadel, site =>
            (site.State, site.InvaderId, site.Points, site.GuardsLostAt) = (AllianceBuildingState_INVADED, BOTS, 49_000, (long)START));
        Assert.Equal(AllianceBuildingAction_RECAPTURE, (await Info(Player, citadel)).possibleActions.Single());
        // The owner cannot escape the occupation by demolishing the building.
        Assert.Equal(WRONG_STATE, await CodeOf(Player, "alliance/building/demolish", new Req.Placeable { id = citadel }));
        await Attack(citadel);
        var info = await Info(Player, citadel);
        // Recapture ends the occupation at once, but the building has to go through repair before
        // it is active.
        Assert.Equal((AllianceBuildingState_REPAIRING, null, AllianceBuildingAction_REPAIR), (info.state, info.invaderAlliance, info.possibleActions.Single()));

        await Send(Player, MarchType_REPAIR, citadel);
        Clock.Advance(ONE_WAY + 1000);
        Assert.Equal(AllianceBuildingState_ACTIVE, (await Info(Player, citadel)).state);
        // The repairing army does not go home when the work is done; its march turns into a
        // garrison.
        Assert.Equal(MarchType_GARRISON, (await State()).ownMarches.Single().march!.marchType);
    }

    /// <summary>
    /// Checks that an occupation by players is still in force nine hours later.
    /// </summary>
    [Fact]
    public async Task Players_keep_a_building_that_they_have_taken_from_bots()
    {
        long mine = await Build(AllianceBuildingType_GOLD_MINE, BOTS);
        // Both occupations begin in one step without a battle: alliance 2 takes the mine from its
        // owner, then the player's alliance takes it from alliance 2. Occupation needs the new
        // holder's alliance and a player of it.
        await Server.Step(push =>
        {
            var building = Server.Get<AllianceBuildingBook>().Get(mine);
            Server.Get<Occupation>().Begin(building, invader: 2, Server.Get<AllianceBook>().LeaderOf(2).Owner, push);
            Server.Get<Occupation>().Begin(building, Alliance, ME, push);
        });
        Clock.Advance(9 * 3600);
        Assert.Equal(Alliance, (await Info(Player, mine)).invaderAlliance?.id);
    }

    [Fact]
    public async Task Developers_can_put_a_building_into_any_state()
    {
        // Each row gives a command, its argument and the state expected afterwards. The rows build
        // on each other: 100 points left keep the mine invaded, while 0 left after give_back
        // complete the repair and make it active.
        long mine = await Build(AllianceBuildingType_GOLD_MINE, BOTS);
        (string Command, string Key, object Value, Shr.AllianceBuildingState State)[] steps =
        [
            ("take_over", "", "", AllianceBuildingState_INVADED),
            ("set_progress_amount_left", "amountLeft", 100, AllianceBuildingState_INVADED),
            ("give_back", "", "", AllianceBuildingState_REPAIRING),
            ("set_progress_amount_left", "amountLeft", 0, AllianceBuildingState_ACTIVE),
            ("set_state", "state", AllianceBuildingState_REGENERATING, AllianceBuildingState_REGENERATING),
            ("set_state", "state", AllianceBuildingState_CONSTRUCTING, AllianceBuildingState_CONSTRUCTING),
        ];
        foreach (var (command, key, value, state) in steps)
        {
            await Server.Developer.Run(ME, $"alliance_building/{command}", ("buildingId", mine), (key, value));
            // The command stands on both sides so that a failure message shows which step went
            // wrong.
            Assert.Equal((command, state), (command, (await Info(Player, mine)).state));
        }
        // Kept out of the table because a demolished building has no info left to compare.
        await Server.Developer.Run(ME, "alliance_building/set_state", ("buildingId", mine), ("state", AllianceBuildingState_DEMOLISHED));
        Assert.Equal(UNKNOWN_ID, await CodeOf(Player, "alliance/building/info", new Req.Placeable { id = mine }));
    }

    /// <summary>
    /// Runs a real rally with its gathering time, unlike Attack, which skips it.
    /// </summary>
    [Fact]
    public async Task Allies_storm_a_building_together()
    {
        long mine = await Build(AllianceBuildingType_GOLD_MINE, BOTS);
        // The rally is small, with 30 and 10 spears, so the mine is marked as having lost its
        // guards at the start.
        await ChangeSite(mine, site => site.GuardsLostAt = (long)START);
        // The palace level and the alliance hall are set up before the rally is started, without
        // building them in play.
        await SetLevel(Shr.BuildingType.BuildingType_PALACE, 5);
        await Change(_ => Server.Get<BuildingBook>().Add(ME, 20, Shr.BuildingType.BuildingType_ALLIANCE_HALL, 1));
        await Player.Ask<Resp.ExtendedMarch>("march/rally/start", Rally(mine, spears: 30));
        // The friend learns the rally's id from their own state, as a real client would, and joins
        // by that id with 0 as the building.
        long rally = (await Friend.Ask<Resp.DynamicStartupData>("load/current")).rallies.Single().id;
        await Friend.Ask<Resp.ExtendedMarch>("march/rally/join", Rally(0, spears: 10, rally));
        // The army leaves after 300 seconds and arrives 100 seconds later, so the battle is over
        // at 400.
        Clock.Advance(WAIT + ONE_WAY);
        // The pattern always matches; it only gives the answer a name, so that one request serves
        // both values.
        Assert.Equal((AllianceBuildingState_INVADED, Alliance), (await Info(Player, mine) is var info ? (info.state, info.invaderAlliance!.id) : default));
        Clock.Advance(ONE_WAY);
        // Both participants get the report of the victory, and both have all their spears back
        // after the way home.
        foreach (var player in new[] { Player, Friend })
        {
            Assert.Contains(ReportSummary_SUCCESS_ATTACKING_CITY_BY_EXTREME_DOMINANCE, await Reports(player));
            Assert.Equal(1000, (await player.Ask<Resp.DynamicStartupData>("load/current")).cityTroops.Single(troop => troop.troopId == SPEARS).amount);
        }
    }

    [Fact]
    public async Task Spies_tell_who_guards_an_enemys_building()
    {
        long citadel = await Build(AllianceBuildingType_CITADEL, BOTS), own = await Build(AllianceBuildingType_CITADEL, Alliance, distance: 5);
        // A single attempt may fail, so ten spies go one after the other. The list below holds ten
        // headers, enough for a report from each.
        for (int i = 0; i < 10; i++)
        {
            await Player.Ask<Resp.ExtendedMarch>("march/spy",
                new Req.March { targetType = Shr.TargetType.TargetType_ALLIANCE_BUILDING, targetObjectId = citadel, confirmedShieldLoss = true });
            Clock.Advance(ONE_WAY);
        }
        var list = await Player.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 10 });
        // A detected spy also brings back information. First throws if none of the attempts
        // succeeded.
        var success = list.headers.First(header => header.summary is ReportSummary_SPY_SUCCESSFULLY_SPIED or ReportSummary_SPY_WAS_DETECTED);
        var report = (await Player.Ask<Resp.Report>("reports/read", new Req.ReportId { id = success.id })).report!.spyReport!;
        Assert.Equal((citadel, true), (report.allianceBuildingInfo!.buildingId, report.troops!.totalAmount > 0));
        // The building of the player's own alliance is not a valid target.
        Assert.Equal(NOT_ALLOWED, await CodeOf(Player, "march/spy",
            new Req.March { targetType = Shr.TargetType.TargetType_ALLIANCE_BUILDING, targetObjectId = own }));
    }

    /// <summary>Players are told of a report when spies who have reached their destination turn back.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Spies_who_find_no_enemy_at_the_building_bring_a_letter(bool isTornDown)
    {
        long mine = await Build(AllianceBuildingType_GOLD_MINE, BOTS);
        // The name has to be read now, because a demolished building can no longer be queried.
        string holder = (await Info(Player, mine)).alliance!.name;
        await Player.Ask<Resp.ExtendedMarch>("march/spy",
            new Req.March { targetType = Shr.TargetType.TargetType_ALLIANCE_BUILDING, targetObjectId = mine, confirmedShieldLoss = true });
        // Changes the building while the spies are still on their way, so they arrive to find it
        // gone or held by the player's alliance.
        await Server.Developer.Run(ME, "alliance_building/set_state", ("buildingId", mine),
            ("state", isTornDown ? AllianceBuildingState_DEMOLISHED : AllianceBuildingState_INVADED));
        Clock.Advance(7);
        var spies = (await State()).ownMarches.Single().march!;
        // The spies are on the way back and not yet home, which is why their march can still be
        // read.
        Assert.Equal((MarchType_RETURNING_ESPIONAGE, false), (spies.marchType, spies.reachedDestination));
        var letters = await Player.Ask<Resp.SystemMailHeaderList>("systemmails/list", new Req.MessageRange { limit = 1 });
        // The summary joins a text key and its argument, the former holder's name, with the
        // control character U+001F.
        Assert.EndsWith($"no_fight_gone\u001F{holder}", letters.headers[0].summary);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_rally_that_finds_no_enemy_at_the_building_reports_it(bool isTornDown)
    {
        long mine = await Build(AllianceBuildingType_GOLD_MINE, BOTS);
        var order = Order(MarchType_RALLY_ATTACK, mine);
        order.confirmedShieldLoss = true;
        // The march sets out at once, so the command that follows hits the building while the army
        // is travelling.
        await AttackAlone(ME, order);
        await Server.Developer.Run(ME, "alliance_building/set_state", ("buildingId", mine),
            ("state", isTornDown ? AllianceBuildingState_DEMOLISHED : AllianceBuildingState_INVADED));
        Clock.Advance(ONE_WAY);
        // The same summary is expected whether the building was torn down or merely changed hands.
        Assert.Contains(ReportSummary_RALLY_CANCELLED_EXPIRED, await Reports(Player));
    }

    static Req.RallyAttack Rally(long building, int spears, long rally = 0)
    {
        // Rally 0 starts a new one; to join, callers pass the id of an existing rally.
        var march = Order(MarchType_RALLY_ATTACK, building, spears);
        (march.startDelay, march.rallyId, march.confirmedShieldLoss) = (WAIT, rally, true);
        return new() { march = march };
    }

    /// <summary>
    /// Returns with the battle decided but the army not yet home. Callers have to empty the
    /// building first if the attack is to succeed.
    /// </summary>
    async Task Attack(long building)
    {
        var order = Order(MarchType_RALLY_ATTACK, building);
        order.confirmedShieldLoss = true;
        await AttackAlone(ME, order);
        Clock.Advance(ONE_WAY);
    }

    /// <summary>Puts an army of the player into the building, which does not work there.</summary>
    Task Guard(long building) => Change(_ => Server.Get<MarchBook>().Add(ME, new()
    {
        Type = MarchType_GARRISON,
        Errand = MarchType_GARRISON,
        Stage = MarchStage.AtTarget,
        HasArrived = true,
        TargetType = Shr.TargetType.TargetType_ALLIANCE_BUILDING,
        TargetId = building,
    }));

    /// <summary>
    /// Removes the marches of other owners aimed at the building and leaves the player's own. The
    /// array is a copy, needed because rows are removed during the loop.
    /// </summary>
    Task SendGuardsHome(long building) => Change(world =>
    {
        foreach (var march in world.Table<MarchRow>().All.Where(march => march.TargetId == building && march.Owner != ME).ToArray())
            world.Table<MarchRow>().Remove(march);
    });

    /// <summary>
    /// Looks at no more than ten reports, so a check has to come soon after the event.
    /// </summary>
    static async Task<List<Shr.ReportSummary>> Reports(PlainPlayer player) =>
        [.. (await player.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 10 })).headers.Select(header => header.summary)];
}
