using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.TroopAttribute;

namespace Tarvenor.Rules.Battles;

/// Infantry is good against cavalry, cavalry against archers, and archers against infantry.
static class Counters
{
    /// How much harder troops strike if all their enemies are of the kind that they are good against.
    const double ADVANTAGE = 0.25;

    static readonly (Shr.TroopAttribute[] Strong, Shr.TroopAttribute[] Weak, Shr.ModifierTarget Bonus)[] s_pairs =
    [
        ([TroopAttribute_INFANTRY, TroopAttribute_UNDEAD], [TroopAttribute_CAVALRY, TroopAttribute_PLUNDERER], ModifierTarget_RPS_INC_INFANTRY_VS_CAVALRY),
        ([TroopAttribute_CAVALRY, TroopAttribute_PLUNDERER], [TroopAttribute_RANGED], ModifierTarget_RPS_INC_CAVALRY_VS_RANGED),
        ([TroopAttribute_RANGED], [TroopAttribute_INFANTRY, TroopAttribute_UNDEAD], ModifierTarget_RPS_INC_RANGED_VS_INFANTRY),
    ];

    /// The modifiers of the advantage.
    public static IEnumerable<Shr.ModifierTarget> Bonuses => s_pairs.Select(pair => pair.Bonus);

    /// The factor for the damage of a kind of troops.
    /// <param name="shareOf">Which share of the enemies has one of the attributes.</param>
    public static double Factor(Shr.TroopAttribute attribute, BattleArmy army, Func<Shr.TroopAttribute[], double> shareOf)
    {
        foreach (var (strong, weak, bonus) in s_pairs)
            if (strong.Contains(attribute)) return 1 + army.Sum(bonus).Of(ADVANTAGE) * shareOf(weak);
        return 1;
    }
}
