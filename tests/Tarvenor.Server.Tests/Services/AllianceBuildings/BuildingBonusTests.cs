/*
 * Checks what a standing alliance building gives its members: modifiers, power and an entry in the
 * watchtower's proposals. The tests place buildings directly, then compare the players' loaded
 * state before and after a change. Bonus adds up the modifiers for one target, so a missing bonus
 * reads as 0.
 */
using Tarvenor.Server.Services.AlliancePowers;
using static Tarvenor.Proto.Shared.AllianceBuildingType;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Tests.Services.AllianceBuildings;

public sealed class BuildingBonusTests : BuildingTest
{
    [Fact]
    public async Task A_citadel_helps_all_members_and_most_of_all_those_who_live_on_its_land()
    {
        // Taken before the citadel stands, as the base for the 1000 it adds and for the return to
        // the old value after demolition.
        long power = (await State()).playerInfo!.alliance!.power;
        long citadel = await Build(AllianceBuildingType_CITADEL, Alliance, distance: 5);
        var state = await State();
        Assert.Equal((0.02f, 0.1f, power + 1000), (Bonus(state, ModifierTarget_TROOP_DEFENSE), Bonus(state, ModifierTarget_PLUNDER_SPEED),
            state.playerInfo!.alliance!.power));
        var friend = await Friend.Ask<Resp.DynamicStartupData>("load/current");
        // The friend shares the defence bonus of 0.02 but not the plunder speed, which goes to
        // those who live on the citadel's land.
        Assert.Equal((0.02f, 0), (Bonus(friend, ModifierTarget_TROOP_DEFENSE), Bonus(friend, ModifierTarget_PLUNDER_SPEED)));

        await Player.Ask("alliance/building/demolish", new Req.Placeable { id = citadel });
        state = await State();
        Assert.Equal((0, 0, power),
            (Bonus(state, ModifierTarget_TROOP_DEFENSE), Bonus(state, ModifierTarget_PLUNDER_SPEED), state.playerInfo!.alliance!.power));
    }

    [Fact]
    public async Task Research_raises_the_buildings_that_stand()
    {
        long citadel = await Build(AllianceBuildingType_CITADEL, Alliance);
        await Change(world =>
        {
            // Research is started by hand: the row holds its times, and the planned event with the
            // row's key completes it. Both must name the same moment.
            var row = Server.Get<AlliancePowerBook>().Edit(Alliance, "DP_AB_CITADEL_2");
            (row.StartedAt, row.DoneAt) = (world.Now, world.Now + 10);
            world.Plan(row.DoneAt, "alliance_research", 0, row.Key);
        });
        Clock.Advance(10);
        var info = await Info(Friend, citadel);
        // The standing citadel rises to level 2 without being rebuilt, and its defence bonus
        // doubles from 0.02 to 0.04.
        Assert.Equal((2, 150_000), (info.level, info.constructionPoints));
        Assert.Equal(0.04f, Bonus(await State(), ModifierTarget_TROOP_DEFENSE));
    }

    [Fact]
    public async Task The_watchtower_knows_the_resource_buildings_of_the_alliance()
    {
        await Build(AllianceBuildingType_GOLD_MINE, Alliance);
        // A building of another alliance. Single below fails if the watchtower proposes it as
        // well.
        await Build(AllianceBuildingType_CLAY_PIT, alliance: 1, distance: 5);
        var found = await Player.Ask<Resp.Propositions>("watchtower/hunt",
            new Req.Proposition { placeableType = Shr.PlaceableType.PlaceableType_FARMINGGROUND });
        var mine = found.results.Single(target => target.placeableType == Shr.PlaceableType.PlaceableType_ALLIANCE_BUILDING);
        Assert.Equal(("GOLD", "ACTIVE", Alliance), (mine.typeId, mine.secondaryTypeId, mine.allianceId));
    }

    static float Bonus(Resp.DynamicStartupData state, Shr.ModifierTarget target) =>
        state.modifiers.Where(modifier => modifier.appliesTo == target).Sum(modifier => modifier.value!.factor);
}
