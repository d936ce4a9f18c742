/*
 * Follows hunts through departure, fight and return, and checks loot, wounded, reports, statistics
 * and missions. The fight takes place when the clock reaches the arrival, after 20 seconds for ten
 * tiles, and the march then carries loot and wounded home for another 20. State is read between
 * these steps, since the city gets its troops back only at the end.
 */
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Tests.Services.Marches;

/// <summary>A beast of level 1 requires the power of 30 troops.</summary>
public sealed class HuntTests : MarchTest
{
    [Fact]
    public async Task A_hunt_kills_the_beast_and_brings_the_army_home_with_loot_and_wounded()
    {
        long beast = await PlaceBeast(distance: 10);
        var sent = await Send(Hunt(beast));
        Assert.Equal((MarchType_MONSTERATTACK, At(20)), (sent.march!.marchType, sent.march.arrivalAt));
        var state = await State();
        // A hunt costs 5 of a new player's 50 stamina, paid on departure.
        Assert.Equal(45, Amount(state, "STAMINA"));
        Assert.Equal((0, 30), ((await Spears()).amount, Assert.Single(state.ownMarches).army!.troops.Single().amount));

        Clock.Advance(20);
        var returning = Assert.Single((await State()).ownMarches);
        Assert.Equal((MarchType_RETURNING_MONSTERATTACK, At(40)), (returning.march!.marchType, returning.march.arrivalAt));
        Assert.Equal(Home with { X = Home.X + 10 }, Tile.Of(returning.march.origin));
        Assert.Contains(returning.loot, reward => reward.type == $"MONSTERMATERIAL_{CROCODILE}");
        // A killed beast can still be found on the map; its health tells that it is dead.
        Assert.True((await Thing(beast))!.Health <= 0);

        Clock.Advance(20);
        state = await State();
        Assert.Empty(state.ownMarches);
        // One of the 30 was wounded in the fight. He travels with the army and reaches the city's
        // hospital on its return.
        Assert.Equal((29, 1), ((await Spears()).amount, (await Spears()).inHospitalAmount));
        Assert.True(state.resource.Single(resource => resource.resourceName == $"MONSTERMATERIAL_{CROCODILE}").amount > 10);
        Assert.Equal(1, state.stats.Single(stat => stat.type == "HIGHEST_MONSTER_LEVEL_KILLED").value);
        Assert.Equal([ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE_GOT_REWARD_KILLED_MONSTER, ReportSummary_MONSTER_LEVEL_FIRST_KILL], await Reports());
        Assert.Equal(505, Amount(state, "ANKHS"));
    }

    /// <summary>A third of the required power reduces the beast's health by a third.</summary>
    [Fact]
    public async Task A_weak_army_wounds_the_beast_and_the_next_one_finishes_it()
    {
        long beast = await PlaceBeast();
        await Send(Hunt(beast, 10));
        // 10 of the required 30 troops take a third of the health, and 20 take the other two
        // thirds. Both armies arrive at second 20, so the checks below don't rely on the order of
        // the marches.
        await Send(Hunt(beast, 20));
        Clock.Advance(20);
        var marches = (await State()).ownMarches;
        Assert.Equal([1, 1], marches.Select(march => march.army!.troops.Single().inHospitalAmount));
        Assert.Contains(marches, march => march.loot is [{ type: "GOLD", amount: 33 }]);
        Assert.Contains(marches, march => march.loot.Count == 3);
    }

    [Fact]
    public async Task An_army_that_comes_too_late_brings_everybody_home_unhurt()
    {
        long beast = await PlaceBeast();
        await Send(Hunt(beast));
        await Remove(beast);
        Clock.Advance(20);
        var army = await OnlyMarch();
        Assert.Equal((30, 0, false), (army.army!.troops.Single().amount, army.loot.Count, army.march!.reachedDestination));       // nobody announces a fight
        Assert.Equal([ReportSummary_MONSTER_BATTLE_FAILED_MONSTER_ALREADY_DEAD], await Reports());
    }

    [Fact]
    public async Task A_kill_fulfils_the_mission_of_its_kind_and_opens_the_next_level()
    {
        var mission = (await State()).missions.First(mission => mission.id.StartsWith("MISSION_HUNT_", StringComparison.Ordinal));
        // Cuts off the prefix and the last two characters, which hold the level: MISSION_HUNT_X_1
        // gives X.
        string kind = mission.id["MISSION_HUNT_".Length..^2];
        await Send(Hunt(await PlaceBeast(kind: kind)));
        Clock.Advance(20);
        Assert.Equal(Resp.MissionState.CLAIMABLE, (await State()).missions.Single(own => own.id == mission.id).state);
        await Player.Ask<Resp.Mission>("missions/claim", new Req.ClaimMissionReward { missionID = mission.id });
        Assert.Contains((await State()).missions, next => next.id == $"MISSION_HUNT_{kind}_2" && next.state == Resp.MissionState.OPEN);

        // The first army is still on its way home, so the city needs new spears. The order for
        // level 2 is accepted now because a beast of level 1 has been killed.
        await Give(SPEARS, 100);
        await Send(Hunt(await PlaceBeast(11, level: 2)));
    }
}
