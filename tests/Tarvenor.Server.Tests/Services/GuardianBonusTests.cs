/*
 * Sorts modifier targets into three groups and tests each in its own way. City boosts are measured
 * through requests before and after a guardian is appointed, march bonuses are read from
 * `ArmyRules`, and whatever remains must change the outcome of a computed battle. Because the last
 * group is found by subtracting the other two, a new target in the static data lands there and
 * fails the test unless a battle reacts to it.
 */
using Tarvenor.Rules.Battles;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Spies;
using Tarvenor.Server.Services.Troops;
using Tarvenor.Server.StaticData;
using Tarvenor.Server.Tests.Services.Marches;
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Server.Tests.Services;

/// <summary>Tests that each possible bonus from guardians' skills and gear affects one of the server's results.</summary>
public sealed class GuardianBonusTests : MarchTest
{
    const Shr.TroopId TOWERS = Shr.TroopId.TroopId_FORTIFICATION_T1_DAMAGER;
    /// <summary>
    /// The other party when the chances of spy detection and capture are asked for. This class sets
    /// up no account for it.
    /// </summary>
    const int SOMEBODY = 99;

    /// <summary>
    /// Static, so that the static helpers `Skills`, `Fight` and `Army` can read it. It is built
    /// once for all tests of the class.
    /// </summary>
    static readonly Resp.StaticStartupData s_data = StaticDataBuilder.Build(new(1));

    /// <summary>The bonuses of a guardian that affect a march outside battles.</summary>
    static readonly Shr.ModifierTarget[] s_march = [ModifierTarget_ARMY_SPEED, ModifierTarget_MARCH_SIZE, ModifierTarget_LOOT_CAPACITY];

    /// <summary>
    /// Kinds that share a city boost would repeat the same measurement, so only the first kind of
    /// each boost becomes a test case.
    /// </summary>
    public static TheoryData<string> Kinds => [.. GuardianTable.All.DistinctBy(kind => kind.CityBoost).Select(kind => kind.Id)];

    [Theory]
    [MemberData(nameof(Kinds))]
    public async Task City_guardians_help_the_city(string kind)
    {
        await SetLevel(BuildingType_PALACE, 5);
        await SetLevel(BuildingType_STRONGHOLD, 5);
        // `HealingSpeed` orders the healing of 100 spears, which needs as many wounded.
        await Change(world => world.Table<TroopRow>().Edit(Me, SPEARS.ToString())!.Wounded = 100);
        await Change(_ => Server.Get<CityBook>().Shield(Me, 0));        // a shield stops the production of energy
        var boost = GuardianTable.All.First(each => each.Id == kind).CityBoost;
        // Has to be measured before the guardian exists, as it is the base of the ratio below.
        double plain = await Measure(boost);
        await Server.Developer.Run(Me, "guardians/give", ("guardianId", kind), ("level", 1), ("evolution", 5));
        await Player.Ask("guardians/update_city_guardian", new Req.GuardianId { id = (await State()).guardian.Single().id });
        // The last argument is a tolerance, so ratios from 1.15 to 1.21 pass. Dividing two
        // measurements cancels their unit, which lets rates, speeds and chances share one
        // expectation.
        Assert.Equal(1.18, await Measure(boost) / plain, 0.03);
    }

    [Fact]
    public async Task Guardians_who_lead_an_army_make_it_larger_faster_and_stronger()
    {
        var rules = Server.Get<ArmyRules>();
        foreach (string kind in new[] { CROCODILE, "MONSTER_SIEGE_MONKEY" })
        {
            await Server.Developer.Run(Me, "guardians/give", ("guardianId", kind), ("level", 20), ("evolution", 5));
            var leader = await Server.Run(world => world.Table<GuardianRow>().Get(Me, kind)!);
            // The gains must stand in the order of `s_march` (speed, size, loot), because the
            // assertion compares the two sequences position by position.
            double[] gains = await Server.Run(_ => new[]
            {
                rules.Speed(Me, leader, [SPEARS]) / rules.Speed(Me, null, [SPEARS]),
                (double)rules.LargestSize(Me, leader) / rules.LargestSize(Me, null),
                (double)rules.Capacity(March(leader.Id)) / rules.Capacity(March(0)),
            });
            // A target among the leader's skills must yield 10 percent more, and one that is
            // missing there must yield nothing. Rounding to two digits absorbs small deviations:
            // 1.0996 still counts as 1.1.
            Assert.Equal(s_march.Select(target => Skills(kind).Contains(target) ? 1.1 : 1), gains.Select(gain => Math.Round(gain, 2)));
        }

        // Builds the same march with and without a leader. The guardian id 0 serves as the case
        // without one.
        MarchRow March(long guardian) => new() { Owner = Me, Guardian = guardian, Troops = [new() { Id = SPEARS, Ready = 1000 }] };
    }

    [Fact]
    public void Every_other_skill_and_bonus_of_gear_changes_battles()
    {
        // Collects the targets of skills and gear, then takes away those which the other two tests
        // cover.
        var bonuses = s_data.guardian.SelectMany(kind => Skills(kind.guardianId))
            .Concat(s_data.guardianGearDefinitions.SelectMany(plan => plan.gearModifierRanges).Select(range => range.modifierTarget))
            .Distinct().Except(s_march).Except(GuardianTable.All.Select(kind => kind.CityBoost)).ToList();
        // Proves that the list holds a target that is expected in it. With an empty list, the
        // assertion on the battles would pass without testing anything.
        Assert.Contains(ModifierTarget_FORTIFICATION_DEFENSE, bonuses);
        string plain = Fight(0, 0);
        // A bonus fails only if it changes nothing on either side. One side is enough, since a
        // bonus for fortifications can only matter to the defenders, who alone have them.
        Assert.DoesNotContain(bonuses, bonus => Fight(bonus, 0) == plain && Fight(0, bonus) == plain);
    }

    /// <summary>
    /// City boosts are left out because they don't belong to the skills checked on marches and in
    /// battles. An unknown kind makes `Single` throw.
    /// </summary>
    static IEnumerable<Shr.ModifierTarget> Skills(string kind) =>
        s_data.guardian.Single(each => each.guardianId == kind).skills.Where(skill => !skill.isCityBoost).Select(skill => skill.target);

    /// <summary>Computes a battle between two armies with all kinds of troops. The defenders also have fortifications.</summary>
    static string Fight(Shr.ModifierTarget ofAttacker, Shr.ModifierTarget ofDefender)
    {
        var outcome = Battle.Resolve([Army(2000, ofAttacker, hasWalls: false)], [Army(1000, ofDefender, hasWalls: true)], 1);
        // Flattens both sides into one text, so that a single comparison covers the troops' fates,
        // the damage and the protection. A difference that the text of a fate doesn't show goes
        // unnoticed.
        return string.Join(' ', new[] { outcome.Attacker, outcome.Defender }.SelectMany(side =>
            side.Troops.Select(fate => $"{fate}").Concat(side.Damage.Concat(side.Protection).Select(each => $"{each.type} {each.value}"))));
    }

    /// <summary>
    /// Each kind of troop comes in the full `amount`, and each kind of guardian takes part at level
    /// 20, so that a bonus for any of them finds something to act on. The two armies differ only in
    /// amount, bonus and fortifications.
    /// </summary>
    static BattleArmy Army(int amount, Shr.ModifierTarget bonus, bool hasWalls) => new()
    {
        Troops = [.. s_data.troopData.Where(troop => hasWalls || !Rules.TroopWork.IsFortification(troop)).Select(troop => (troop, amount))],
        Guardians = [.. s_data.guardian.Select(kind => (kind, 20))],
        Modifiers = [new() { appliesTo = bonus, value = new() { factor = 0.2f } }],
        FreeBeds = 100_000,
    };

    /// <summary>Returns a value that increases with the bonus. For tasks with a duration, this is their speed.</summary>
    async Task<double> Measure(Shr.ModifierTarget boost)
    {
        // Each city boost in `GuardianTable` needs an arm here, otherwise its test case ends in
        // the exception. The test calls this twice, so an arm that starts something must also undo
        // it.
        return boost switch
        {
            ModifierTarget_FOOD_PRODUCTION => await PerHour("FOOD"),
            ModifierTarget_BRICK_PRODUCTION => await PerHour("BRICK"),
            ModifierTarget_GOLD_PRODUCTION => await PerHour("GOLD"),
            ModifierTarget_ENERGY_RECOVERY_RATE => await PerHour("ENERGY"),
            ModifierTarget_STAMINA_RECOVERY_RATE => await PerHour("STAMINA"),
            ModifierTarget_TRAIN_SPEED => await TrainingSpeed(SPEARS),
            ModifierTarget_FORTIFICATION_BUILD_TIME => await TrainingSpeed(TOWERS),
            ModifierTarget_HEAL_TIME => await HealingSpeed(),
            ModifierTarget_RESEARCH_SPEED => await ResearchSpeed(),
            ModifierTarget_DECREASE_SACRIFICE_TIMER => await PreparationSpeed(),
            ModifierTarget_SPY_DETECTION => await Server.Run(_ => Server.Get<SpySkills>().DetectionChance(SOMEBODY, Me)),
            ModifierTarget_CAPTURING_CHANCE => await Server.Run(_ => Server.Get<Captures>().Chance(SOMEBODY, Me)),
            _ => throw new ArgumentOutOfRangeException(nameof(boost), boost, "nothing is known that it changes"),
        };

        async Task<double> PerHour(string resource) =>
            (await State()).resource.Single(each => each.resourceName == $"ResourceName_{resource}").autoAddPerSecond * 3600;

        // Cancelling gives back the place in training, so that the second measurement can place
        // the same order.
        async Task<double> TrainingSpeed(Shr.TroopId id)
        {
            var order = new Req.Troop { troopId = id, amount = 40 };
            var work = (await Player.Ask<Resp.Troop>("troops/produce", order)).produce!;
            await Player.Ask<Resp.Troop>("troops/cancel_train", order);
            // Shorter work gives a larger value: 1000 seconds yield 0.001, and 800 yield 0.00125.
            // The duration is counted from `START`, so the clock must not be advanced before a
            // measurement.
            return 1 / (work.doneAt - START);
        }

        async Task<double> HealingSpeed()
        {
            // Takes all the wounded that the test prepared. They have to be wounded again after
            // the cancellation for the second measurement to work.
            var order = new Req.Heal { troops = [new() { troopId = SPEARS, amount = 100 }] };
            var work = (await Player.Ask<Resp.HealingTroops>("troops/heal", order)).troops.Single().heal!;
            await Player.Ask("troops/cancel_heal");
            return 1 / (work.doneAt - START);
        }

        async Task<double> ResearchSpeed()
        {
            var order = new Req.DivinePower { id = "DP_FOOD_PRODUCTION_1" };
            var work = (await Player.Ask<Resp.ActiveDivinePower>("divinepower/upgrade", order)).levelChange!;
            await Player.Ask<Resp.ActiveDivinePower>("divinepower/cancel", order);
            return 1 / (work.doneAt - START);
        }

        async Task<double> PreparationSpeed()
        {
            await Server.Developer.Run(Me, "guardians/capture", new Resp.Guardian { guardianId = CROCODILE });
            // `Single` requires that no earlier captive is left, which is why each measurement
            // ends by releasing its own. The timer is read from the state fetched before the
            // release.
            var captive = (await State()).capturedGuardians.Single();
            await Player.Ask("guardians/release", new Req.ReleaseGuardian { id = captive.id });
            return 1 / (captive.timerEndTime - START);
        }
    }
}
