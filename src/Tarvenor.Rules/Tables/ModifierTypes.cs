using static Tarvenor.Proto.Shared.ModifierType;

namespace Tarvenor.Rules.Tables;

/// <summary>The layer in which the modifiers of each target are applied.</summary>
public static class ModifierTypes
{
    const string PREFIX = "ModifierTarget_";

    static readonly Dictionary<Shr.ModifierTarget, Shr.ModifierType> s_types = Enum.GetValues<Shr.ModifierTarget>().ToDictionary(t => t, Find);

    public static Shr.ModifierType Of(Shr.ModifierTarget target) => s_types.GetValueOrDefault(target);

    /// <summary>Targets with the name of a troop improve that troop, and targets with a reducing effect weaken the enemy.</summary>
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
