/*
 * Fights battles between armies written as text and checks the winner, the losses and the damage.
 * Army parses the text and calls Troop for each part, which derives a troop's values from
 * TroopTable; an empty text gives an army without troops. Battle.Resolve takes the armies of both
 * sides and a seed, so a test with a fixed seed can expect exact numbers as long as the tables and
 * formulas stay as they are.
 */
using Tarvenor.Rules.Battles;
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Response.GuardianElementalType;
using static Tarvenor.Proto.Shared.DamageType;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules.Tests;

public sealed class BattleTests
{
    const string INFANTRY = "TROOP_T1_DAMAGER", CAVALRY = "TROOP_T1_DEFENDER", RANGED = "TROOP_T1_RANGED", WALL = "FORTIFICATION_T1_DAMAGER";

    /// <summary>The troops of the attacker and the defender, and the winner.</summary>
    [Theory]
    [InlineData("200 TROOP_T1_DAMAGER", "150 TROOP_T1_DAMAGER", true)]
    [InlineData("150 TROOP_T1_DAMAGER", "200 TROOP_T1_DAMAGER", false)]
    [InlineData("100 TROOP_T2_DAMAGER", "200 TROOP_T1_DAMAGER", true)]
    [InlineData("1 TROOP_T1_PLUNDERER", "", true)]
    [InlineData("100 TROOP_T1_DAMAGER", "100 FORTIFICATION_T1_DAMAGER", false)]
    [InlineData("100 TROOP_T1_SIEGE, 100 TROOP_T1_DAMAGER", "100 FORTIFICATION_T1_DAMAGER", true)]
    [InlineData("100 TROOP_T1_DAMAGER", "110 TROOP_T1_DAMAGER", true, ModifierTarget_TROOP_FIELD_DAMAGE, 0.5f)]
    [InlineData("100 TROOP_T1_DAMAGER", "110 TROOP_T1_DAMAGER", true, ModifierTarget_INFANTRY_DEFENSE, 0.5f)]
    [InlineData("100 TROOP_T1_DAMAGER", "110 TROOP_T1_DAMAGER", true, ModifierTarget_DECREASE_TROOP_DEFENSE, 0.4f)]
    [InlineData("100 TROOP_T1_DAMAGER", "110 TROOP_T1_DAMAGER", false, ModifierTarget_CAVALRY_DAMAGE, 9)]
    public void The_stronger_side_wins(string attackers, string defenders, bool attackerWins, Shr.ModifierTarget bonus = 0, float factor = 0)
    {
        // Rows without a bonus still carry a modifier with a factor of 0, which must change
        // nothing. The others let 100 infantry beat 110, except the last: a bonus of 9 for cavalry
        // must not help infantry.
        var attacker = Army(attackers) with { Modifiers = [new() { appliesTo = bonus, value = new() { factor = factor } }] };
        for (int seed = 0; seed < 20; seed++) Assert.Equal(attackerWins, Battle.Resolve([attacker], [Army(defenders)], seed).AttackerWon);
    }

    /// <summary>Infantry has an advantage against cavalry, cavalry against archers, and archers against infantry.
    /// The same troops have fewer losses with an advantage.</summary>
    [Theory]
    [InlineData(INFANTRY, CAVALRY, RANGED)]
    [InlineData(CAVALRY, RANGED, INFANTRY)]
    [InlineData(RANGED, INFANTRY, CAVALRY)]
    public void Troops_are_good_against_one_other_kind(string troops, string weak, string other) =>
        Assert.True(Damage(troops, weak) > Damage(troops, other) * 1.2);

    [Fact]
    public void Walls_that_hold_protect_the_troops_behind_them()
    {
        // The walls alone have to stop 100 infantry that come without siege troops; the 50
        // soldiers behind them must then all survive.
        var outcome = Battle.Resolve([Army("100 TROOP_T1_DAMAGER")], [Army($"200 {WALL}, 50 {INFANTRY}")], 1);
        Assert.True(outcome.FortificationsHeld);
        Assert.Equal(50, outcome.Defender.Troops.Single(fate => fate.Troop == Id(INFANTRY)).Surviving);
    }

    /// <summary>The number of each of three kinds of troops, and the free beds.</summary>
    [Theory]
    [InlineData(1000, 5000)]
    [InlineData(1000, 100)]
    [InlineData(7, 0)]
    [InlineData(7, -3)]
    public void Every_soldier_is_accounted_for(int amount, long beds)
    {
        // The order matters, since the checks below pick the fates by position: infantry 0, undead
        // 1, walls 2.
        var losers = Army($"{amount} {INFANTRY}, {amount} UNDEAD_T1, {amount} {WALL}") with { FreeBeds = beds };
        var outcome = Battle.Resolve([Army("100000 TROOP_T1_DAMAGER")], [losers], 1);
        Assert.Equal((true, true, beds <= 0), (outcome.AttackerWon, outcome.IsExtreme, outcome.Defender.IsWipedOut));
        Assert.All(outcome.Defender.Troops, fate => Assert.Equal((amount, 0), (fate.Injured + fate.Killed + fate.Raised, fate.Surviving)));
        // At most 70 percent of a kind can be injured, rounded down, and walls not at all, hence
        // the 2. For 1000 the limit is 2 * 700 = 1400, so 5000 beds give 1400 injured and 100 beds
        // give 100. Negative beds count as 0.
        Assert.Equal(Math.Clamp(beds, 0, 2 * (int)(amount * 0.7)), outcome.Defender.Troops.Sum(fate => fate.Injured));

        var infantry = outcome.Defender.Troops[0];
        // A tenth of the dead infantry is raised, rounded down, and Killed counts only the rest:
        // of 300 dead, 30 are raised and 270 killed; of 7, none is raised.
        Assert.Equal((infantry.Killed + infantry.Raised) / 10, infantry.Raised);
        Assert.All(outcome.Defender.Troops.Skip(1), fate => Assert.Equal(0, fate.Raised));
        Assert.Equal(0, outcome.Defender.Troops[2].Injured);
    }

    [Fact]
    public void The_winner_loses_less_the_stronger_it_is()
    {
        int[] losses = [.. new[] { 110, 200, 1000 }.Select(amount =>
        {
            var fate = Battle.Resolve([Army($"{amount} {INFANTRY}")], [Army($"100 {INFANTRY}")], 3).Attacker.Troops[0];
            // Thousandths make armies of different sizes comparable: 33 lost of 110 give 300. The
            // division rounds down.
            return 1000 * (fate.Initial - fate.Surviving) / amount;
        })];
        Assert.True(losses[0] > losses[1] && losses[1] > losses[2], string.Join(" ", losses));
        Assert.InRange(losses[2], 1, 20);
    }

    [Fact]
    public void Guardians_strike_with_their_element_and_protection_helps_against_it()
    {
        var dragon = new Resp.GuardianData { elementalDamageType = GuardianElementalType_FIRE };
        dragon.stats.Add(new() { fieldBattleDamage = 100, protection = 100, strength = 1000 });
        var attacker = Army($"100 {INFANTRY}") with { Guardians = [(dragon, 1)] };
        var defender = Army($"100 {INFANTRY}") with { Modifiers = [new() { appliesTo = ModifierTarget_FIRE_PROTECTION, value = new() { factor = 1 } }] };
        var outcome = Battle.Resolve([attacker], [defender], 1);
        // Single also demands exactly one entry for each type of damage. The defender's fire
        // protection has to match the 500 fire damage in full, while field damage is listed apart.
        Assert.Equal(500, outcome.Attacker.Damage.Single(damage => damage.type == DamageType_FIRE).value);
        Assert.Equal(500, outcome.Defender.Protection.Single(damage => damage.type == DamageType_FIRE).value);
        Assert.Equal(1100, outcome.Attacker.Damage.Single(damage => damage.type == DamageType_FIELD).value);
    }

    [Fact]
    public void The_same_seed_gives_the_same_battle()
    {
        // Both calls build their armies anew, so no change to an army in the first battle can
        // reach the second.
        var first = Battle.Resolve([Army($"900 {INFANTRY}")], [Army($"900 {RANGED}")], 5);
        var second = Battle.Resolve([Army($"900 {INFANTRY}")], [Army($"900 {RANGED}")], 5);
        Assert.Equal(first.Attacker.Troops, second.Attacker.Troops);
        Assert.Equal(first.Defender.Troops, second.Defender.Troops);
    }

    /// <summary>
    /// Reads the attacker's first damage entry, so it depends on the order of that list. Numbers
    /// and seed are fixed, so two results for the same troops differ only by the kind of enemy.
    /// </summary>
    static long Damage(string troops, string enemies) => Battle.Resolve([Army($"100 {troops}")], [Army($"100 {enemies}")], 1).Attacker.Damage[0].value;

    static Shr.TroopId Id(string name) => Enum.Parse<Shr.TroopId>($"TroopId_{name}");

    /// <summary>Parses "100 TROOP_T1_DAMAGER, 5 UNDEAD_T2".</summary>
    static BattleArmy Army(string troops) => new()
    {
        Troops =
        [
            .. troops.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(part => part.Split(' '))
                .Select(part => (Troop(Id(part[1])), int.Parse(part[0]))),
        ],
        FreeBeds = 1000,
    };

    static Resp.TroopData Troop(Shr.TroopId id)
    {
        // IdOf leads from a kind and a tier to an id; trying all pairs inverts it. First throws if
        // no pair has the id.
        var (kind, tier) = TroopTable.All.SelectMany(kind => Enumerable.Range(1, TroopTable.TIERS).Select(tier => (kind, tier)))
            .First(each => each.kind.IdOf(each.tier) == id);
        // Tier 1 gets the factor 1 and so the plain values of the table; a tier with twice the
        // power gets twice those values.
        float factor = TroopTable.Power.At(tier) / (float)TroopTable.Power.At(1);
        return new()
        {
            id = id,
            tier = tier,
            troopType = kind.Type,
            attribute = kind.Attribute,
            fieldBattleDamage = (float)kind.Attack * factor,
            siegeBattleDamage = (float)kind.Siege * factor,
            protection = (float)kind.Defense * factor,
            fortificationDamage = (float)kind.Siege * factor,
            fortificationDefense = (float)kind.Defense * factor,
        };
    }
}
