/*
 * Checks how bots treat alliance buildings: they construct, gather in, raid, guard and retake
 * them, and hold the research for what they own. A test puts a building on the map through the
 * inherited PlaceCitadel or Build, sets bots in motion with a developer command or a changed row,
 * moves the test clock and then reads the outcome through Info or from the server's books. Time
 * moves by Clock.Advance, so the order of commands, advances and reads is part of each test. Troop
 * limits come from TroopsOf, which counts a bot's city per troop kind.
 */
using Tarvenor.Rules.Battles;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.AlliancePowers;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.AllianceBuildingState;
using static Tarvenor.Proto.Shared.AllianceBuildingType;

namespace Tarvenor.Server.Tests.Services.AllianceBuildings;

public sealed class BuildingBotTests : BuildingTest
{
    /// <summary>
    /// In seconds, the unit of both Clock.Advance and the attack command, so a raid ordered with
    /// HOUR is decided after an advance of HOUR.
    /// </summary>
    const int HOUR = 3600;

    /// <summary>
    /// The player sends no march here, so the construction points and the troops inside must come
    /// from the members that alliance/fill brings in.
    /// </summary>
    [Fact]
    public async Task Bots_construct_the_buildings_of_their_alliance_and_gather_there()
    {
        await Server.Developer.Run(ME, "alliance/fill", ("members", 12));
        long citadel = (await PlaceCitadel()).buildingId;
        Clock.Advance(HOUR);
        var info = await Info(Player, citadel);
        Assert.InRange(info.constructionPointsPerSecond, 1, 1000);
        Clock.Advance(24 * HOUR);
        info = await Info(Player, citadel);
        Assert.Equal((AllianceBuildingState_ACTIVE, true), (info.state, info.currentTroopCapacity > 0));

        // The mill has to wait for the citadel, because a resource building is refused while the
        // alliance has none.
        var place = Footprint(AllianceBuildingType_FOOD_MILL, distance: 5, size: 2);
        long mill = (await Player.Ask<Resp.AllianceBuildingInfo>("alliance/building/place", place)).buildingId;
        Clock.Advance(24 * HOUR);
        // A full mill holds 1,000,000, so at most 999,999 proves that somebody has gathered, and
        // at least 1 that the mill is not empty.
        Assert.InRange((await Info(Player, mill)).resourceInfo!.amountRemaining, 1, 999_999);
    }

    /// <summary>
    /// Strips a finished mine of its site, leaving a bot and an amount, and expects the restart to
    /// build the site again. The row no longer names an alliance, so alliance 1 must be found
    /// through the bot, and the 500 must become the stock.
    /// </summary>
    [Fact]
    public async Task Buildings_of_bots_from_before_alliances_could_build_are_finished()
    {
        const int BOT = 1000;
        long mine = await Build(AllianceBuildingType_GOLD_MINE, alliance: 1);
        await Change(_ =>
        {
            var row = Server.Get<MapBook>().Edit(Server.Get<MapBook>().Find(mine)!);
            (row.Site, row.Bot, row.Amount) = (null, BOT, 500);
        });
        await Restart();
        await Player.Enter();
        var info = await Info(Player, mine);
        Assert.Equal((AllianceBuildingState_ACTIVE, 1, 500), (info.state, info.alliance!.id, info.resourceInfo!.amountRemaining));
    }

    /// <summary>Otherwise they would collect points for permission to build what they have.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Bots_have_researched_what_they_have_built(bool isOldWorld)
    {
        // The old world loses its powers and its flag, so after the restart the research has to be
        // worked out from the buildings that stand there. The other case checks a world as it was
        // created.
        if (isOldWorld)
        {
            await Change(world =>
            {
                // ToArray copies the rows first, because the loop removes them from the table it
                // reads.
                foreach (var row in world.Table<AlliancePowerRow>().All.ToArray()) world.Table<AlliancePowerRow>().Remove(row);
                world.Table<MetaRow>().Edit(0)!.HaveBuildersResearched = false;
            });
            await Restart();
        }
        var buildings = await Server.Run(_ =>
        {
            // The things found are dropped. The sweep makes sure that each sector has been read
            // before the book lists its buildings.
            foreach (var sector in MapSector.All) Server.Get<MapBook>().ThingsIn(sector.Area);
            return Server.Get<AllianceBuildingBook>().All.Select(building => (building.Level, Researched:
                Server.Get<BuildingResearch>().LevelOf(Server.Get<AllianceBook>().Find(building.Site!.AllianceId)!, building.Building))).ToList();
        });
        // Max throws on an empty list, and the 3 shows that higher levels are among the buildings,
        // so the next check cannot pass for want of anything to compare.
        Assert.Equal(3, buildings.Max(building => building.Level));
        Assert.All(buildings, building => Assert.Equal(building.Level, building.Researched));
    }

    /// <summary>
    /// Follows a raid through its stages: an hour of warning, then the invasion, and eight hours
    /// later an active building that can still be found by its id.
    /// </summary>
    [Fact]
    public async Task Bots_take_a_building_after_a_warning_but_never_tear_it_down()
    {
        long citadel = await Build(AllianceBuildingType_CITADEL, Alliance);
        await Server.Developer.Run(ME, "alliance_building/attack", ("seconds", HOUR));
        // Single demands exactly one report among all that the friend has heard up to then. The
        // friend is warned as an ally of the target, hence directlyTargeted is false.
        var warning = (await HearUntil<Shr.IncomingReport>(Friend)).Select(push => push.Message).OfType<Shr.IncomingReport>().Single();
        Assert.Equal((AllianceBuildingType_CITADEL, false), (warning.allianceBuildingType, warning.directlyTargeted));
        var state = await State();
        Assert.Single(state.incomingReports);
        Assert.Equal(citadel, Assert.Single(state.rallies).targetId);           // the defenders see it among their wars

        Clock.Advance(HOUR);
        Assert.Empty((await State()).rallies);
        var info = await Info(Player, citadel);
        Assert.Equal((AllianceBuildingState_INVADED, 0), (info.state, info.constructionPointsPerSecond));
        Clock.Advance(8 * HOUR);
        Assert.Equal(AllianceBuildingState_ACTIVE, (await Info(Player, citadel)).state);
    }

    /// <summary>The allies may be far stronger than the players, because the attacker was chosen as a match for the defenders.</summary>
    [Fact]
    public async Task A_building_can_be_won_back_before_the_allies_of_the_bot_who_took_it_guard_it()
    {
        long citadel = await Build(AllianceBuildingType_CITADEL, Alliance);
        await Server.Developer.Run(ME, "alliance_building/attack", ("seconds", HOUR));
        Clock.Advance(HOUR);
        Assert.Equal(AllianceBuildingState_INVADED, (await Info(Player, citadel)).state);
        var order = Order(Shr.MarchType.MarchType_RALLY_ATTACK, citadel);
        order.confirmedShieldLoss = true;
        await AttackAlone(ME, order);
        // The test above lets eight hours pass before it finds the building active again. Here the
        // player's own attack has to bring that about within 1,800 seconds.
        Clock.Advance(HOUR / 2);
        Assert.Equal(AllianceBuildingState_ACTIVE, (await Info(Player, citadel)).state);
    }

    /// <summary>The defenders are as many as a player can send who has unlocked their tier.</summary>
    [Theory]
    [InlineData(Shr.TroopId.TroopId_TROOP_T2_DAMAGER, 1000)]
    [InlineData(Shr.TroopId.TroopId_TROOP_T4_DAMAGER, 3000)]
    public async Task Raiders_bring_no_more_than_their_city_has_and_are_still_a_threat(Shr.TroopId kind, int defenders)
    {
        long citadel = await Build(AllianceBuildingType_CITADEL, Alliance);
        // Adds the garrison as a march that has already arrived, so the test needs neither the
        // walk nor the means to train these troops.
        await Change(_ => Server.Get<MarchBook>().Add(ME, new()
        {
            Errand = Shr.MarchType.MarchType_GARRISON,
            Stage = MarchStage.AtTarget,
            HasArrived = true,
            TargetId = citadel,
            Troops = [new() { Id = kind, Ready = defenders }],
        }));
        await Server.Developer.Run(ME, "alliance_building/attack", ("seconds", 60));
        // The garrison above leaves RallyId at 0, so the one march with another value is the raid.
        var raid = await Server.Run(world => world.Table<MarchRow>().All.Single(march => march.RallyId != 0));
        // Counted before the battle and kept, since it is both the limit for what the raid may
        // bring and the measure for the losses afterwards.
        var city = await TroopsOf(raid.Owner);
        Assert.All(raid.Troops, troops => Assert.InRange(troops.Ready, 1, city[troops.Id]));

        Clock.Advance(60);
        Assert.True((await TroopsOf(raid.Owner)).Values.Sum() < city.Values.Sum(), "the fallen are missing in the city");
        int left = await Server.Run(world => world.Table<MarchRow>().Of(ME).Single().Troops.Single(troops => troops.Id == kind).Ready);
        // The raid must cost the defenders 5 to 35 percent: of 1,000 between 650 and 950 remain,
        // of 3,000 between 1,950 and 2,850. Without the cast, integer division would give 0.
        Assert.InRange(left / (double)defenders, 0.65, 0.95);
    }

    [Fact]
    public async Task Guards_are_those_whom_earlier_battles_have_left()
    {
        long mine = await Build(AllianceBuildingType_GOLD_MINE, alliance: 1);
        var guards = await Server.Run(_ =>
        {
            var cities = Server.Get<BotGarrisons>();
            // Killed equals the whole amount, so the first troop kind of each city is wiped out.
            // This must come before Man, which is to choose guards from what is left.
            foreach (var bot in Server.Get<AllianceBook>().BotsOf(1))
                cities.Lose(bot.Id, [.. cities.Of(bot.Id).Troops.Take(1).Select(troops => new TroopFate(troops.Id, troops.Amount, Killed: troops.Amount))]);
            var building = Server.Get<AllianceBuildingBook>().Get(mine);
            Server.Get<BotGuards>().Man(building);
            return Server.Get<BuildingArmies>().Inside(building).ToList();
        });
        Assert.NotEmpty(guards);
        foreach (var guard in guards)
        {
            var city = await TroopsOf(guard.Owner);
            // A kind that the city lacks counts as 0, and no number lies between 1 and 0, so a
            // guard of a wiped-out kind fails the test.
            Assert.All(guard.Troops, troops => Assert.InRange(troops.Ready, 1, city.GetValueOrDefault(troops.Id)));
        }
    }

    [Fact]
    public async Task Bots_take_their_own_building_back()
    {
        long mine = await Build(AllianceBuildingType_GOLD_MINE, alliance: 1);
        await Server.Developer.Run(ME, "alliance_building/take_over", ("buildingId", mine));
        await Server.Developer.Run(ME, "alliance_building/attack", ("seconds", 60));
        // Read before the clock moves: the take-over works at once, while the raid of the bots is
        // still 60 seconds away.
        Assert.Equal(AllianceBuildingState_INVADED, (await Info(Player, mine)).state);
        Clock.Advance(60);
        // The pattern "is var" matches whatever it gets and only names the answer, so the default
        // is never used. The missing invader shows that the building is back with its owners.
        Assert.Equal((AllianceBuildingState_ACTIVE, null), (await Info(Player, mine) is var info ? (info.state, info.invaderAlliance) : default));
    }

    /// <summary>Returns what spies count in a bot's city.</summary>
    Task<Dictionary<Shr.TroopId, int>> TroopsOf(long bot) =>
        Server.Run(_ => Server.Get<Garrisons>().BookOf(bot).Of(bot).Troops.ToDictionary(troops => troops.Id, troops => troops.Amount));
}
