/*
 * Follows guardians through their states: summoned, evolved, appointed to the city, captured,
 * sacrificed, released and resurrected. Developer commands or direct edits of rows bring about
 * what would otherwise take a war, client requests then act on it, and advancing the clock lets
 * timers run out. Tests about ownership log in a second player with `Other` and look at the same
 * guardian from both sides. `HearRemoval` reads the pushes that tell a captor why a captive is
 * gone.
 */
using Tarvenor.Server.Services.Guardians;
using static Tarvenor.Proto.Request.ItemTargetType;
using static Tarvenor.Proto.Response.GuardianState;
using static Tarvenor.Proto.Shared.ModifierSource;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Tests.Services;

public sealed class GuardianTests : CityTest
{
    const string CROCODILE = "MONSTER_ASSASSIN_CROCODILE", TREE = "MONSTER_HEALER_TREE", MONKEY = "MONSTER_SIEGE_MONKEY";
    const string XP = "ITEM_GUARDIAN_XP_100", RESURRECT = "ITEM_GUARDIAN_RESURRECT";
    /// <summary>
    /// `ME` is the player behind `Player`. `OTHER` has to equal the id of the account that `Other`
    /// logs in, so tests call `Other` before they give that player anything.
    /// </summary>
    const int ME = 2, OTHER = 3, HOUR = 3600;

    [Fact]
    public async Task Summoning_and_evolving_cost_material_and_give_power_also_across_a_restart()
    {
        long power = (await State()).playerInfo!.power;
        var summoned = await Player.Ask<Resp.Guardian>("guardians/summon", new Req.SummonGuardian { guardianId = CROCODILE });
        Assert.Equal((GuardianState_SUMMONED, 1, 0, ME), (summoned.state, summoned.level, summoned.evolutionLevel, summoned.owner!.id));
        Assert.Equal(power + 100, (await State()).playerInfo!.power);

        // The first evolution costs 20: 19 are refused, and 23 leave the 3 that are checked after
        // the restart.
        await SetAmount($"MONSTERMATERIAL_{CROCODILE}", 19);
        await Refused(TOO_POOR, "guardians/evolve", new Req.EvolveGuardian { guardianId = CROCODILE });
        await SetAmount($"MONSTERMATERIAL_{CROCODILE}", 23);
        await Player.Ask<Resp.Guardian>("guardians/evolve", new Req.EvolveGuardian { guardianId = CROCODILE });

        // The client has to enter again after a restart. The state it then gets shows that
        // guardian, material and power were kept.
        await Restart();
        await Player.Enter();
        var state = await State();
        Assert.Equal((summoned.id, 1), (state.guardian.Single().id, state.guardian.Single().evolutionLevel));
        Assert.Equal(3, state.resource.Single(r => r.resourceName == $"MONSTERMATERIAL_{CROCODILE}").amount);
        // Summoning added 100 to the power, so the evolution accounts for the other 50.
        Assert.Equal(power + 150, state.playerInfo!.power);
    }

    [Fact]
    public async Task Unknown_kinds_missing_material_and_limits_are_refused()
    {
        // Level 30 and evolution 5 are the upper limits, so this guardian can take neither
        // experience nor another evolution. It is also the only one owned here, which makes `TREE`
        // and `CROCODILE` the cases of a known kind that the player lacks.
        await Give(MONKEY, level: 30, evolution: 5);
        await Refused(UNKNOWN_ID, "guardians/summon", new Req.SummonGuardian { guardianId = "MONSTER_NOBODY" });
        await Refused(TOO_POOR, "guardians/summon", new Req.SummonGuardian { guardianId = TREE });
        await Refused(WRONG_STATE, "guardians/summon", new Req.SummonGuardian { guardianId = MONKEY });
        await Refused(UNKNOWN_ID, "guardians/evolve", new Req.EvolveGuardian { guardianId = CROCODILE });
        await Refused(LIMIT_REACHED, "guardians/evolve", new Req.EvolveGuardian { guardianId = MONKEY });
        await Refused(UNKNOWN_ID, "items/consume", Consume(XP, ItemTargetType_GUARDIAN_XP, TREE));
        await Refused(LIMIT_REACHED, "items/consume", Consume(XP, ItemTargetType_GUARDIAN_XP, MONKEY));
        await Refused(WRONG_STATE, "items/consume", Consume(RESURRECT, ItemTargetType_GUARDIAN_INSTANT_RESURRECT, MONKEY));
    }

    [Fact]
    public async Task Guardians_and_captives_of_another_player_are_out_of_reach()
    {
        using var other = await Other();
        await Give(TREE, player: OTHER);
        await Server.Developer.Run(OTHER, "guardians/capture", new Resp.Guardian { guardianId = MONKEY });
        var theirs = await other.Ask<Resp.DynamicStartupData>("load/current");
        // Tries both ids with each request, so a guardian's id is also refused where a captive's
        // is expected, and the other way round.
        foreach (long id in new[] { theirs.guardian.Single().id, theirs.capturedGuardians.Single().id })
        {
            await Refused(UNKNOWN_ID, "guardians/update_city_guardian", new Req.GuardianId { id = id });
            await Refused(UNKNOWN_ID, "guardians/release", new Req.ReleaseGuardian { id = id });
            await Refused(UNKNOWN_ID, "guardians/sacrifice", new Req.SacrificeGuardian { id = id });
        }
        // Succeeds although the player holds no captives, and must leave the one held by the other
        // player alone.
        await Player.Ask("guardians/release_all");
        Assert.Single((await other.Ask<Resp.DynamicStartupData>("load/current")).capturedGuardians);
    }

    /// <summary>
    /// One item of 100 stays below the next level. Three make 300, of which levels 1 and 2 use up
    /// 290, so 10 remain at level 3. In the last case 50,000 items of 50,000 give 2.5 billion,
    /// above the 2,147,483,647 of a 32-bit integer; at level 30 the surplus is dropped and the
    /// experience reads 0.
    /// </summary>
    [Theory]
    [InlineData(1, XP, 1, 1, 100)]
    [InlineData(1, XP, 3, 3, 10)]
    [InlineData(29, "ITEM_GUARDIAN_XP_50000", 50_000, 30, 0)]       // experience that exceeds a 32-bit integer
    public async Task Experience_carries_over_into_the_next_levels(int from, string item, int amount, int level, int xp)
    {
        await Give(TREE, from);
        await SetAmount("ANKHS", 1e9);
        await Player.Ask("items/consume", Consume(item, ItemTargetType_GUARDIAN_XP, TREE, amount));
        var guardian = (await State()).guardian.Single();
        Assert.Equal((level, xp), (guardian.level, guardian.xp));
    }

    [Fact]
    public async Task Only_the_city_guardian_gives_its_skills_and_only_while_it_is_at_home()
    {
        await Give(TREE, level: 4, evolution: 1);
        await Give(MONKEY);
        // Owning guardians is not enough, as neither has been appointed yet.
        Assert.Empty(await Bonuses(ModifierSource_CITY_GUARDIAN));

        await MakeCityGuardian(MONKEY);
        // The second appointment must replace the first: `Single` below throws if both guardians
        // are still marked.
        await MakeCityGuardian(TREE);
        var state = await State();
        Assert.Equal(TREE, state.guardian.Single(guardian => guardian.isCityGuardian).guardianId);
        // The boost of 0.06 raises 600 per hour to 636.
        Assert.Equal(636, state.resource.Single(r => r.resourceName == "ResourceName_FOOD").autoAddPerSecond * HOUR, 3);
        Assert.Equal(
            [(ModifierTarget_FOOD_PRODUCTION, 0.06f), (ModifierTarget_TROOP_DEFENSE, 0.02f), (ModifierTarget_HOSPITALIZATION_RATIO, 0.02f)],
            await Bonuses(ModifierSource_CITY_GUARDIAN));

        // The lost guardian keeps its post while it is away. Three hours later its bonuses are
        // back without a new appointment.
        await Server.Developer.Run(ME, "guardians/lose", ("guardianId", TREE));
        Assert.Empty(await Bonuses(ModifierSource_CITY_GUARDIAN));
        Clock.Advance(3 * HOUR);
        Assert.Equal(3, (await Bonuses(ModifierSource_CITY_GUARDIAN)).Length);
    }

    [Fact]
    public async Task A_sacrifice_needs_palace_time_and_daggers_and_boosts_for_a_day()
    {
        var captive = await Capture(TREE);
        var request = new Req.SacrificeGuardian { id = captive.id };
        // Level 3 with evolution 2 would cost 3 * (2 + 1) = 9 daggers. The values are read from
        // the captive because the capture command was given only a kind.
        int cost = captive.level * (captive.evolutionLevel + 1);
        // The obstacles are removed one at a time, in the order in which the server reports them:
        // first the palace, then the preparation of two hours, then the daggers. Changing this
        // order changes the expected codes.
        await Refused(REQUIREMENT_MISSING, "guardians/sacrifice", request);
        await SetLevel(Shr.BuildingType.BuildingType_PALACE, 5);
        await Refused(TOO_EARLY, "guardians/sacrifice", request);
        Clock.Advance(2 * HOUR);
        await SetAmount("DAGGERS", cost - 1);
        await Refused(TOO_POOR, "guardians/sacrifice", request);

        await SetAmount("DAGGERS", cost + 2);
        await Player.Ask("guardians/sacrifice", request);
        // A sacrificed captive is removed in the state it was held in, while an escaped or
        // released one is removed with a state of its own. This is how a client tells them apart.
        Assert.Equal(GuardianState_TOBESACRIFICED, (await HearRemoval()).state);
        var state = await State();
        Assert.Equal((0, 2), (state.capturedGuardians.Count, Amount(state, "DAGGERS")));
        Assert.Contains(state.stats, stat => stat is { type: "GUARDIANS_SACRIFICED", value: 1 });
        // The number of bonuses grows with the evolution: a captive with evolution 1 gives three.
        Assert.Equal(captive.evolutionLevel + 2, (await Bonuses(ModifierSource_SACRIFICED_GUARDIAN)).Length);
        await Refused(UNKNOWN_ID, "guardians/sacrifice", request);

        Clock.Advance(24 * HOUR);
        Assert.Empty(await Bonuses(ModifierSource_SACRIFICED_GUARDIAN));
    }

    [Fact]
    public async Task Captives_prevent_the_shield_and_an_escape_does_not_look_like_a_sacrifice()
    {
        await SetLevel(Shr.BuildingType.BuildingType_PALACE, 5);
        await Capture(TREE);
        await Refused(WRONG_STATE, "city/activateshield");
        await Refused(WRONG_STATE, "items/consume", Consume("ITEM_SHIELD_8"));

        // Checks both sides of the limit: one second before twelve hours the captive is still
        // held, and with the next second it escapes.
        Clock.Advance(12 * HOUR - 1);
        Assert.Equal(GuardianState_TOBESACRIFICED, (await State()).capturedGuardians.Single().state);
        Clock.Advance(1);
        Assert.Equal(GuardianState_ESCAPED, (await HearRemoval()).state);
        // The request refused above now succeeds, because no captive is left.
        await Player.Ask<Resp.MapCity>("city/activateshield");
    }

    [Fact]
    public async Task A_released_guardian_goes_home_to_its_owner()
    {
        using var other = await Other();
        await Give(TREE, player: OTHER);
        await Change(world =>
        {
            // A captive stays a row of its owner, and `Captor` is what makes it appear among the
            // captives of `ME`.
            var row = world.Table<GuardianRow>().Edit(OTHER, TREE)!;
            row.State = GuardianState_TOBESACRIFICED;
            row.Captor = ME;
        });
        await Player.Ask("guardians/release", new Req.ReleaseGuardian { id = (await State()).capturedGuardians.Single().id });
        Assert.Equal(GuardianState_RELEASED, (await HearRemoval()).state);
        Assert.True(await Theirs() is { state: GuardianState_RELEASED, capturedBy: null });
        // The way home takes at most ten seconds. Until then the guardian is `RELEASED`, though it
        // no longer has a captor.
        Clock.Advance(10);
        Assert.True(await Theirs() is { state: GuardianState_SUMMONED, timerEndTime: 0 });

        async Task<Resp.Guardian> Theirs() => (await other.Ask<Resp.DynamicStartupData>("load/current")).guardian.Single();
    }

    [Fact]
    public async Task A_sacrificed_guardian_returns_with_an_item_or_after_a_day()
    {
        await Give(TREE);
        await Server.Developer.Run(ME, "guardians/lose_and_sacrifice", ("guardianId", TREE));
        // One item completes the resurrection, so asking to use two is refused.
        await Refused(LIMIT_REACHED, "items/consume", Consume(RESURRECT, ItemTargetType_GUARDIAN_INSTANT_RESURRECT, TREE, amount: 2));
        await Player.Ask("items/consume", Consume(RESURRECT, ItemTargetType_GUARDIAN_INSTANT_RESURRECT, TREE));
        Assert.Equal(GuardianState_SUMMONED, (await State()).guardian.Single().state);

        Clock.Advance(HOUR);
        await Server.Developer.Run(ME, "guardians/lose_and_sacrifice", ("guardianId", TREE));
        Clock.Advance(23 * HOUR);
        Assert.Equal(GuardianState_RESURRECTING, (await State()).guardian.Single().state);
        // 23 hours have passed, and the last one passes during the restart, so the end of the
        // resurrection must survive it.
        await Restart(hoursLater: 1);
        await Player.Enter();
        Assert.Equal(GuardianState_SUMMONED, (await State()).guardian.Single().state);
    }

    Task Give(string kind, int level = 1, int evolution = 0, long player = ME) =>
        Server.Developer.Run(player, "guardians/give", ("guardianId", kind), ("level", level), ("evolution", evolution));

    /// <summary>
    /// `Single` limits this to tests in which the player holds no other captive.
    /// </summary>
    async Task<Resp.Guardian> Capture(string kind)
    {
        await Server.Developer.Run(ME, "guardians/capture", new Resp.Guardian { guardianId = kind });
        return (await State()).capturedGuardians.Single();
    }

    /// <summary>
    /// The caller owns the connection and has to dispose of it.
    /// </summary>
    async Task<PlainPlayer> Other()
    {
        var other = new PlainPlayer(Server.Url, "device-2");
        await other.LogIn();
        return other;
    }

    async Task MakeCityGuardian(string kind) =>
        await Player.Ask("guardians/update_city_guardian", new Req.GuardianId { id = (await State()).guardian.Single(g => g.guardianId == kind).id });

    /// <summary>
    /// Sorted by target and then by factor, so that expectations don't depend on the order in which
    /// the server lists the modifiers.
    /// </summary>
    async Task<(Shr.ModifierTarget, float)[]> Bonuses(Shr.ModifierSource source) =>
        [.. (await State()).modifiers.Where(m => m.source == source).Select(m => (m.appliesTo, m.value!.factor)).Order()];

    /// <summary>
    /// Waits until a deleted guardian arrives. Other pushes read on the way are lost, as is the
    /// rest of the batch that holds the match, so a test can't look for them afterwards.
    /// </summary>
    async Task<Resp.Guardian> HearRemoval()
    {
        while (true)
            foreach (var push in await Player.HearPush())
                if (push is { IsDelete: true, Message: Resp.Guardian guardian }) return guardian;
    }
}
