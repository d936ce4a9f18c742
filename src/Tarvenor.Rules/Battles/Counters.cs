using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.TroopAttribute;

namespace Tarvenor.Rules.Battles;

/// <summary>The advantages between troop attributes: infantry against cavalry, cavalry against archers, and archers against infantry.</summary>
static class Counters
{
    /// <summary>The additional damage if all enemies have the attribute against which the troops have an advantage.</summary>
    const double ADVANTAGE = 0.25;

    static readonly (Shr.TroopAttribute[] Strong, Shr.TroopAttribute[] Weak, Shr.ModifierTarget Bonus)[] s_pairs =
    [
        ([TroopAttribute_INFANTRY, TroopAttribute_UNDEAD], [TroopAttribute_CAVALRY, TroopAttribute_PLUNDERER], ModifierTarget_RPS_INC_INFANTRY_VS_CAVALRY),
        ([TroopAttribute_CAVALRY, TroopAttribute_PLUNDERER], [TroopAttribute_RANGED], ModifierTarget_RPS_INC_CAVALRY_VS_RANGED),
        ([TroopAttribute_RANGED], [TroopAttribute_INFANTRY, TroopAttribute_UNDEAD], ModifierTarget_RPS_INC_RANGED_VS_INFANTRY),
    ];

    /// <summary>The modifier targets that increase the advantage.</summary>
    public static IEnumerable<Shr.ModifierTarget> Bonuses => s_pairs.Select(pair => pair.Bonus);

    /// <summary>Returns the damage factor of a kind of troops.</summary>
    /// <param name="shareOf">Returns the fraction of the enemies with one of the given attributes.</param>
    public static double Factor(Shr.TroopAttribute attribute, BattleArmy army, Func<Shr.TroopAttribute[], double> shareOf)
    {
        foreach (var (strong, weak, bonus) in s_pairs)
            if (strong.Contains(attribute)) return 1 + army.Sum(bonus).Of(ADVANTAGE) * shareOf(weak);
        return 1;
    }
}
