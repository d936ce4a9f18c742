/*
 * Tests the research of divine powers in the temples: its price, duration and effects, what
 * refuses it, and how it is cancelled or sped up. Tests go through the Research helper, which
 * sends the upgrade request either without ankhs, so that the research runs on the clock, or with
 * enough of them to finish it at once. Each test begins with the palace at level 3; those that
 * need more raise buildings or amounts themselves. FOOD and ATTACK belong to different temples,
 * which is why both can run together.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Research;
using static Tarvenor.Proto.Request.ItemTargetType;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Server.Tests.Services;

public sealed class ResearchTests : CityTest
{
    const string FOOD = "DP_FOOD_PRODUCTION_1", ATTACK = "DP_TROOP_ATTACK_1";

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await SetLevel(BuildingType_PALACE, 3);
    }

    [Fact]
    public async Task Research_costs_takes_its_time_and_then_has_its_effect_also_across_a_restart()
    {
        var before = await State();
        var running = await Research(FOOD);
        // While the research runs, the level is still the old one and levelChange tells the end,
        // 30 seconds later.
        Assert.Equal((0, START + 30), (running.currentLevel, running.levelChange!.doneAt));
        Assert.Equal(Amount(before, "GOLD") - 200, Amount(await State(), "GOLD"));

        // The 30 seconds run out while the server is down, so the restarted server must complete
        // the research and apply its effects.
        await Restart(hoursLater: 1);
        await Player.Enter();
        var after = await State();
        Assert.Equal((1, null), (after.activeDivinePowers.Single().currentLevel, after.activeDivinePowers.Single().levelChange));
        // The production is told per second; times 3600 it gives the hourly amount, compared to
        // three decimal places.
        Assert.Equal(618, after.resource.Single(r => r.resourceName == "ResourceName_FOOD").autoAddPerSecond * 3600, 3);
        Assert.Equal(before.playerInfo!.power + 15, after.playerInfo!.power);
        Assert.Equal(Resp.MissionState.CLAIMABLE, after.missions.Single(m => m.id == $"MISSION_RESEARCH_{FOOD}_1").state);
    }

    [Theory]
    [InlineData("upgrade", "DP_NOTHING", 0, UNKNOWN_ID)]
    [InlineData("upgrade", "DP_ALLIANCE_HELP_1", 0, UNKNOWN_ID)]
    [InlineData("activate", "DP_HOSPITAL_1", 0, REQUIREMENT_MISSING)] // the temple is locked
    [InlineData("activate", "DP_CONSTRUCTION_SPEED_1", 500, REQUIREMENT_MISSING)] // the temple's level is too low
    [InlineData("activate", "DP_MARCH_SIZE_1", 500, REQUIREMENT_MISSING)] // another power is required
    [InlineData("activate", "DP_TRAIN_SPEED_1", 0, NO_FREE_QUEUE)]
    [InlineData("activate", "DP_TRAIN_SPEED_1", -5, NO_FREE_QUEUE)]
    [InlineData("activate", "DP_TRAIN_SPEED_1", 1, PRICE_CHANGED)]
    [InlineData("upgrade", ATTACK, 500, WRONG_STATE)]
    [InlineData("cancel", FOOD, 0, WRONG_STATE)]
    public async Task What_the_rules_forbid_is_refused(string method, string id, long ankhs, int code)
    {
        await SetLevel(BuildingType_TEMPLE_OF_WAR, 2);
        // Keeps the temple of war busy, so DP_TRAIN_SPEED_1 finds no free queue with 0 or negative
        // ankhs, and a wrong price with 1. ATTACK itself is in the wrong state because it is
        // already running, and cancelling FOOD is because it is not.
        await Research(ATTACK);
        await Refused(code, $"divinepower/{method}", new Req.DivinePower { id = id, level = 5, providedAnkhsCost = ankhs });
    }

    [Fact]
    public async Task A_poor_player_and_a_finished_power_are_refused()
    {
        // Each round pays with ankhs and so finishes at once, returning the new level. Five is the
        // highest, so the next upgrade is refused.
        for (int level = 1; level <= 5; level++) Assert.Equal(level, (await Research(FOOD, ankhs: 100)).currentLevel);
        await Refused(LIMIT_REACHED, "divinepower/upgrade", new Req.DivinePower { id = FOOD });
        await SetAmount("GOLD", 199);
        await Refused(TOO_POOR, "divinepower/upgrade", new Req.DivinePower { id = ATTACK });
    }

    [Fact]
    public async Task Temples_work_side_by_side_and_ankhs_need_no_free_temple()
    {
        await Research(ATTACK);
        await Research(FOOD);
        // ATTACK still occupies the temple that this power needs, yet paying with ankhs completes
        // it at once.
        Assert.Equal(1, (await Research("DP_TRAIN_SPEED_1", ankhs: 400)).currentLevel);
        Assert.Equal(498, Amount(await State(), "ANKHS"));
    }

    [Fact]
    public async Task Cancelling_refunds_half_and_the_research_never_ends()
    {
        await Research(FOOD);
        await Player.Ask<Resp.ActiveDivinePower>("divinepower/cancel", new Req.DivinePower { id = FOOD });
        // The research cost 200 and the cancellation returns 100, so 5000 gold become 4900.
        Assert.Equal(4900, Amount(await State(), "GOLD"));
        // Waits longer than the 30 seconds of the research, to show that its end was cancelled
        // too.
        Clock.Advance(60);
        Assert.Equal(0, (await State()).activeDivinePowers.Single().currentLevel);
    }

    [Fact]
    public async Task Speed_ups_shorten_and_end_it()
    {
        // The first level takes 30 seconds, which one item of 60 would end at once. From level 2
        // on, the research is long enough to be still running after the first item.
        await Change(world => world.Table<ResearchRow>().Add(2, FOOD, new() { Level = 2 }));
        long end = (await Research(FOOD)).levelChange!.doneAt;
        // An item is refused if its target is a power that is not being researched.
        await Refused(UNKNOWN_ID, "items/consume", Consume("ITEM_SPEEDUP_60", ItemTargetType_DIVINE_POWER_LEVEL_CHANGE, ATTACK));

        await Player.Ask("items/consume", Consume("ITEM_SPEEDUP_60", ItemTargetType_DIVINE_POWER_LEVEL_CHANGE, FOOD));
        Assert.Equal(end - 60, (await State()).activeDivinePowers.Single().levelChange!.doneAt);
        await Player.Ask("items/consume", Consume("ITEM_SPEEDUP_60", ItemTargetType_DIVINE_POWER_LEVEL_CHANGE, FOOD));
        Clock.Advance(600);
        Assert.Equal(3, (await State()).activeDivinePowers.Single().currentLevel);
    }

    [Fact]
    public async Task Every_power_of_the_temples_can_be_reached_and_grants_a_modifier_or_a_troop()
    {
        foreach (var type in new[] { BuildingType_PALACE, BuildingType_TEMPLE_OF_WAR, BuildingType_TEMPLE_OF_PROTECTION, BuildingType_TEMPLE_OF_WEALTH })
            await SetLevel(type, BuildingTable.HIGHEST_LEVEL);
        await SetAmount("ANKHS", 1e9);
        var powers = PowerTable.Trees.Where(tree => tree.Key <= Shr.DivinePowerGroup.DivinePowerGroup_WEALTH).SelectMany(tree => tree.Value).ToList();
        // Goes through the powers in the order of the table, so each must come after those it
        // requires. The offer is higher than the 1e9 ankhs owned, which works because it is a
        // limit for the price and not the amount paid.
        foreach (var power in powers) await Research(power.Id, ankhs: int.MaxValue);

        var granted = (await State()).modifiers.Where(modifier => modifier.source == Shr.ModifierSource.ModifierSource_DIVINE_POWER).ToList();
        // Powers that unlock a troop grant no modifier and are left out. Sorting both sides
        // compares the targets regardless of order, but still counts duplicates.
        Assert.Equal(powers.Where(power => power.Unlocks == null).Select(power => power.Kind.Target).Order(),
            granted.Select(modifier => modifier.appliesTo).Order());
        Assert.All(granted, modifier => Assert.NotEqual(0, modifier.value!.factor + modifier.value.summand));
        Assert.All(powers.Select(power => power.Unlocks).OfType<string>(), troop => Assert.True(Enum.TryParse<Shr.TroopId>($"TroopId_{troop}", out _)));
    }

    Task<Resp.ActiveDivinePower> Research(string id, long ankhs = 0) =>
        Player.Ask<Resp.ActiveDivinePower>("divinepower/upgrade", new Req.DivinePower { id = id, providedAnkhsCost = ankhs });
}
