/*
 * Lets the real battle rules compute sample fights, with army sizes picked to bring about the
 * wanted outcome. `Battle` reads the outcome from words in the summary's name, and `Dungeon` gets
 * it as a flag. Both call `Fight`, add loot, and pass the result to `BattleDrafts`.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Reports.Samples;

/// <summary>Computes sample battles whose results match the requested outcomes.</summary>
sealed class SampleBattles(BattleDrafts drafts, SampleArmies armies, MapBook map)
{
    /// <summary>
    /// The winner's margin over `WEAK` has to be large enough under the battle rules, which decide
    /// the result; nothing here checks it afterwards. The fixed seed keeps the samples repeatable.
    /// </summary>
    const int SEED = 1, WEAK = 100, STRONG = 170, OVERWHELMING = 1500;

    /// <param name="wanted">One of the summaries `..._ATTACKING_...` and `..._DEFENDING_...`.</param>
    public Resp.Report Battle(Shr.ReportSummary wanted, Shr.PlayerInfo reader, Shr.PlayerInfo enemy)
    {
        string name = wanted.ToString();
        // Success is the reader's, not the attacker's. Attacking with success and defending
        // without it both compare as equal, so the attacker wins; in the other two cases the
        // defender does.
        bool isAttacker = Has("ATTACKING"), attackerWins = isAttacker == Has("SUCCESS"), isForField = Has("FARMING_GROUND");
        bool nobodySurvives = Has("NO_SURVIVORS");
        // The rarest outcome is tested first: 150000 troops against 100 for no survivors, else
        // 1500 for an extreme result, else 170.
        int winner = nobodySurvives ? OVERWHELMING * 100 : Has("EXTREME") ? OVERWHELMING : STRONG;
        int walls = Has("FORTIFICATIONS") ? OVERWHELMING : 0;
        var (attacker, defender) = isAttacker ? (reader, enemy) : (enemy, reader);
        var fight = Fight(attacker, defender, attackerWins ? winner : WEAK, attackerWins ? WEAK : winner, walls, freeBeds: nobodySurvives ? 0 : 60) with
        {
            IsForField = isForField,
            Loot = attackerWins && !isForField ? [Gift.Of(ResourceName_GOLD, 1240).ToReward(), Gift.Of(ResourceName_FOOD, 2310).ToReward()] : [],
        };
        return isAttacker ? drafts.ForAttacker(fight) : drafts.ForDefender(fight);

        bool Has(string word) => name.Contains(word, StringComparison.Ordinal);
    }

    public Resp.Report Dungeon(Shr.PlayerInfo reader, bool isVictory)
    {
        // The rules work out the rewards of an invented dungeon with one apostate, and a victory
        // uses them as loot.
        var apostate = DungeonRules.Info(new() { Level = 3, Apostates = [new() { Id = 1, Character = 2, Level = 3 }] }).apostates[0];
        var fight = Fight(reader, null, isVictory ? STRONG : WEAK, isVictory ? WEAK : STRONG, walls: 0, freeBeds: 60);
        return drafts.ForAttacker(fight with { Apostate = apostate, Loot = isVictory ? apostate.rewards : [] });
    }

    /// <summary>
    /// Without a defender, the second army still fights, but its side lists no players or guardians
    /// and the attacker's city serves as the place. A defender's guardian gets index 1, after the
    /// attacker's 0.
    /// </summary>
    Fight Fight(Shr.PlayerInfo attacker, Shr.PlayerInfo? defender, int attackers, int defenders, int walls, long freeBeds)
    {
        var (first, second) = (armies.Of(attackers, 0, freeBeds), armies.Of(defenders, walls, freeBeds));
        var (home, place) = (PlaceOf(attacker), PlaceOf(defender ?? attacker));
        return new(Rules.Battles.Battle.Resolve([first], [second], SEED),
            new([attacker], home, [armies.Leader(attacker.id)], first.Modifiers),
            defender == null ? new([], place, [], second.Modifiers) : new([defender], place, [armies.Leader(defender.id, index: 1)], second.Modifiers),
            place);
    }

    /// <summary>
    /// Throws for a player without a city on the map.
    /// </summary>
    Shr.Coordinates PlaceOf(Shr.PlayerInfo owner) => map.CityOf(owner.id)!.Value.Tile.ToMessage();
}
