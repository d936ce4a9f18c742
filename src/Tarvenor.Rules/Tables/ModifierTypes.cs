using static Tarvenor.Proto.Shared.ModifierType;

namespace Tarvenor.Rules.Tables;

/// In which layer the modifiers of a target count.
public static class ModifierTypes
{
    const string PREFIX = "ModifierTarget_";

    static readonly Dictionary<Shr.ModifierTarget, Shr.ModifierType> s_types = Enum.GetValues<Shr.ModifierTarget>().ToDictionary(t => t, Find);

    public static Shr.ModifierType Of(Shr.ModifierTarget target) => s_types.GetValueOrDefault(target);

    /// What is named after one kind of troops improves that kind; what takes something away weakens the enemy.
    static Shr.ModifierType Find(Shr.ModifierTarget target)
    {
        string name = target.ToString()[PREFIX.Length..];
        if (target == Shr.ModifierTarget.ModifierTarget_INVALID) return ModifierType_INVALID;
        if (Enum.IsDefined(typeof(Shr.TroopId), $"TroopId_{name}")) return ModifierType_TROOP_IMPROVEMENT;
        return name.StartsWith("DECREASE_TROOP", StringComparison.Ordinal) || name.StartsWith("ENEMY", StringComparison.Ordinal)
            ? ModifierType_ENEMY_DEBUFF
            : ModifierType_BUFF;
    }
}
