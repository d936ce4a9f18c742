using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Gear;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Modifiers;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Adds up the modifiers of a march. They include the guardian who leads it and its gear, but not the city guardian.</summary>
sealed class MarchModifiers(ModifierBook modifiers, GuardianBook guardians, GearBook gear)
{
    /// <param name="leader">Null for a march without a guardian.</param>
    public ModifierSum Sum(long player, GuardianRow? leader, params ReadOnlySpan<Shr.ModifierTarget> targets)
    {
        var sum = modifiers.Sum(player, source => source != Shr.ModifierSource.ModifierSource_CITY_GUARDIAN, targets);
        if (leader == null) return sum;
        foreach (var (skill, values) in guardians.Skills(leader))
            if (targets.Contains(skill.target)) sum.Add(ModifierTypes.Of(skill.target), values.factor, values.summand);
        foreach (var (target, factor) in gear.WornBy(player, leader.Id).SelectMany(piece => piece.Bonuses))
            if (targets.Contains(target)) sum.Add(ModifierTypes.Of(target), factor, 0);
        return sum;
    }
}
