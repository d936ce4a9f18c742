/*
 * Follows the marches of two allies to a building of their alliance: setting out, constructing or
 * gathering, staying as guards, being recalled and coming home. Tests send marches with the
 * inherited Send or Order, advance the clock to the arrival times that the server has returned,
 * and compare what Info, the march list and the players' own state say. Troops splits a building's
 * troops into those inside and those on their way. Player and Friend share one building, so many
 * checks ask one of them about what the other has done.
 */
using Tarvenor.Server.Services.Guardians;
using static Tarvenor.Proto.Shared.AllianceBuildingAction;
using static Tarvenor.Proto.Shared.AllianceBuildingState;
using static Tarvenor.Proto.Shared.AllianceBuildingType;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Tests.Services.AllianceBuildings;

public sealed class BuildingMarchTests : BuildingTest
{
    /// <summary>
    /// Construction points that the citadel needs. A march of 100 spears adds 1 point per second,
    /// so one march would take 50,000 seconds, and two take half of that.
    /// </summary>
    const int WORK = 50_000;

    [Fact]
    public async Task Allies_construct_a_citadel_together_and_stay_to_guard_it()
    {
        long citadel = (await PlaceCitadel()).buildingId;
        // There is nothing to guard before the citadel is finished, so a garrison is refused. Two
        // lines below, a second construction march of the same player is refused as well.
        Assert.Equal(WRONG_STATE, await CodeOf(Player, "march/send", Order(MarchType_GARRISON, citadel)));
        var march = await Send(Player, MarchType_CONSTRUCT, citadel);
        Assert.Equal(WRONG_STATE, await CodeOf(Player, "march/send", Order(MarchType_CONSTRUCT, citadel)));
        Assert.Equal((0, 100), await Troops(Player, citadel));
        Clock.Advance(march.march!.arrivalAt - START);
        var info = await Info(Player, citadel);
        Assert.Equal((100, 0, 1), (info.currentTroopCapacity, info.marchingTroopCapacity, info.constructionPointsPerSecond));

        var help = await Send(Friend, MarchType_CONSTRUCT, citadel);
        // The points that the first march earns alone: 1 per second between the two arrivals.
        double halfway = help.march!.arrivalAt - march.march.arrivalAt;
        Clock.Advance(help.march.arrivalAt - Clock.Exact);
        info = await Info(Player, citadel);
        Assert.Equal((halfway, 2), (info.constructionPoints, info.constructionPointsPerSecond));
        Assert.Equal(2, (await Marches(Friend, citadel)).marches.Count(each => each.army!.troops.Single().amount == 100));

        // Stops one second before the end. If the first march has earned 101 points, 49,899 are
        // left, which take 24,949.5 seconds for two marches, rounded up to 24,950. After 24,949
        // seconds there are 49,999 points, and the last second completes the citadel.
        Clock.Advance(Math.Ceiling((WORK - halfway) / 2) - 1);
        Assert.Equal(AllianceBuildingState_CONSTRUCTING, (await Info(Player, citadel)).state);
        Clock.Advance(1);
        info = await Info(Player, citadel);
        Assert.Equal((AllianceBuildingState_ACTIVE, true, 200), (info.state, info.isConstructed, (int)info.currentTroopCapacity));
        // The march was sent to construct and has become a garrison without a new order.
        Assert.Equal(MarchType_GARRISON, (await State()).ownMarches.Single().march!.marchType);

        // The friend may not call back a march of the player, but the player, who leads the
        // alliance, may call back the friend's.
        Assert.Equal(NOT_ALLOWED, await CodeOf(Friend, "alliance/building/recall_marches", Recall(citadel, march)));
        Assert.Single((await Player.Ask<Resp.AllianceBuildingMarches>("alliance/building/recall_marches", Recall(citadel, help))).marches);
        Assert.Equal(MarchType_RETURNING_GARRISON, (await Friend.Ask<Resp.DynamicStartupData>("load/current")).ownMarches.Single().march!.marchType);
        // Enough for the friend's twenty tiles home. All 1000 spears are there again, so neither
        // the work nor the recall has cost any.
        Clock.Advance(1000);
        Assert.Equal(1000, (await Friend.Ask<Resp.DynamicStartupData>("load/current")).cityTroops.Single(troop => troop.troopId == SPEARS).amount);
    }

    [Fact]
    public async Task Members_gather_in_a_resource_building_until_it_is_empty_and_has_to_refill()
    {
        long mill = await Build(AllianceBuildingType_FOOD_MILL, Alliance);
        var (mine, friends) = (await Send(Player, MarchType_FARM, mill), await Send(Friend, MarchType_FARM, mill));
        // The friend has twenty tiles to go and the player ten, so only the later arrival finds
        // both inside.
        Clock.Advance(Math.Max(mine.march!.arrivalAt, friends.march!.arrivalAt) - START);
        var info = await Info(Player, mill);
        Assert.Equal((200, AllianceBuildingAction_FARM), (info.currentTroopCapacity, info.possibleActions.Single()));
        Assert.True(info.resourceInfo!.amountChangePerSecond < 0);

        // Only the player is recalled. The friend's troops have to come home by themselves within
        // the 10,000 seconds.
        await Player.Ask("march/recall", new Req.MarchRecallRequest { id = mine.march.id });
        Clock.Advance(10_000);
        Assert.Equal(1000, (await Friend.Ask<Resp.DynamicStartupData>("load/current")).cityTroops.Single(troop => troop.troopId == SPEARS).amount);
        // Leaves so little that the player, who is nearer, empties the mill before the friend
        // arrives.
        await ChangeSite(mill, site => site.Stock = 10);
        await Send(Player, MarchType_FARM, mill);
        await Send(Friend, MarchType_FARM, mill);                       // and comes too late
        Clock.Advance(1000);
        Assert.Equal(Shr.ReportSummary.ReportSummary_ALLIANCE_BUILDING_RESOURCE_GROUND_FARMING_ENDED_RESOURCES_DEPLETED,
            (await Friend.Ask<Resp.ReportHeaderList>("reports/list", new Req.ReportRange { limit = 1 })).headers[0].summary);
        info = await Info(Player, mill);
        Assert.Equal(AllianceBuildingState_REGENERATING, info.state);
        Assert.True(info.resourceInfo!.amountChangePerSecond > 0);
        Assert.Equal(WRONG_STATE, await CodeOf(Friend, "march/send", Order(MarchType_FARM, mill)));
        // Eight hours refill the mill to its full 1,000,000, and only then is it active again.
        Clock.Advance(8 * 3600);
        Assert.Equal((AllianceBuildingState_ACTIVE, 1_000_000), ((info = await Info(Player, mill)).state, info.resourceInfo!.amountRemaining));
    }

    /// <summary>
    /// The player only listens: HearUntil waits for a pushed message with the wanted number, first
    /// the 100 troops on their way and then none.
    /// </summary>
    [Fact]
    public async Task Members_hear_at_once_that_an_ally_has_set_out_or_turned_back()
    {
        long citadel = (await PlaceCitadel()).buildingId;
        var march = await Send(Friend, MarchType_CONSTRUCT, citadel);
        await HearUntil<Resp.AllianceBuildingInfo>(Player, info => info.marchingTroopCapacity == 100);
        await Friend.Ask("march/recall", new Req.MarchRecallRequest { id = march.march!.id });
        await HearUntil<Resp.AllianceBuildingInfo>(Player, info => info.marchingTroopCapacity == 0);
    }

    /// <summary>A building has room for one guardian.</summary>
    [Fact]
    public async Task Members_hear_that_an_ally_brings_a_guardian()
    {
        // Chosen freely, but the friend's row and the order must name the same guardian.
        const long guardian = 7;
        long citadel = (await PlaceCitadel()).buildingId;
        await Change(world => world.Table<GuardianRow>().Add(FRIEND_ID, "MONSTER_HEALER_TREE", new() { Id = guardian }));
        var order = Order(MarchType_CONSTRUCT, citadel);
        order.army!.guardians.Add(new() { id = guardian });
        await Friend.Ask("march/send", order);
        // The clock has not moved since the march set out, so a guardian on the way counts
        // already.
        Assert.Equal(1, (await Info(Player, citadel)).guardianCount);
    }

    [Fact]
    public async Task Whoever_leaves_the_alliance_takes_the_troops_along()
    {
        long citadel = (await PlaceCitadel()).buildingId;
        var march = await Send(Friend, MarchType_CONSTRUCT, citadel);
        Clock.Advance(march.march!.arrivalAt - START);
        await Friend.Ask("alliance/membership/leave");
        // Nobody is left inside or coming, because the march turns round as soon as its owner
        // leaves.
        Assert.Equal((0, 0), await Troops(Player, citadel));
        Assert.Equal(MarchType_RETURNING_CONSTRUCT, (await Friend.Ask<Resp.DynamicStartupData>("load/current")).ownMarches.Single().march!.marchType);

        await Send(Player, MarchType_CONSTRUCT, citadel);
        Clock.Advance(1000);
        // Disbanding removes the building itself, so its id is unknown afterwards, and the troops
        // sent there must still find their way home.
        await Player.Ask("alliance/management/disband");
        Assert.Equal(UNKNOWN_ID, await CodeOf(Player, "alliance/building/info", new Req.Placeable { id = citadel }));
        Clock.Advance(1000);
        Assert.Equal(1000, (await State()).cityTroops.Single(troop => troop.troopId == SPEARS).amount);
    }

    /// <summary>
    /// Names a single march, although the request takes a list.
    /// </summary>
    static Req.RecallAllianceBuildingMarches Recall(long building, Resp.ExtendedMarch march) =>
        new() { allianceBuildingId = building, marchIds = [march.march!.id] };

    static Task<Resp.AllianceBuildingMarches> Marches(PlainPlayer player, long building) =>
        player.Ask<Resp.AllianceBuildingMarches>("alliance/building/list_marches", new Req.Placeable { id = building });

    /// <summary>
    /// Gets both numbers from one answer, so they belong to the same moment. The pattern only names
    /// that answer, and the default is never used.
    /// </summary>
    static async Task<(long Inside, long Coming)> Troops(PlainPlayer player, long building) =>
        await Info(player, building) is var info ? (info.currentTroopCapacity, info.marchingTroopCapacity) : default;
}
