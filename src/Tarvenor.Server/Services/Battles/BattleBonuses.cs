using Tarvenor.Rules.Battles;
using Tarvenor.Server.Services.Gear;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Modifiers;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Lists the modifiers that apply in a battle. Players and their guardians are separate, because reports list them separately.</summary>
sealed class BattleBonuses(ModifierBook modifiers, GuardianBook guardians, GearBook gear)
{
    /// <summary>Returns the owner's modifiers without those of the city guardian. Empty for a bot.</summary>
    public IReadOnlyList<Shr.Modifier> Of(long owner) =>
    [
        .. modifiers.InForce(owner)
            .Where(modifier => modifier.source != Shr.ModifierSource.ModifierSource_CITY_GUARDIAN && BattleModifiers.Count(modifier.appliesTo)),
    ];

    /// <summary>Returns the modifiers from the skills and the gear of a fighting guardian.</summary>
    public IEnumerable<Shr.Modifier> Of(GuardianRow guardian) =>
    [
        .. guardians.Skills(guardian).Select(skill => Modifier(skill.Skill.target, skill.Values)),
        .. from piece in gear.WornBy(guardian.Owner, guardian.Id)
           from bonus in piece.Bonuses
           select Modifier(bonus.Key, new() { factor = bonus.Value }),
    ];

    static Shr.Modifier Modifier(Shr.ModifierTarget target, Shr.ModifierValues values) =>
        new() { source = Shr.ModifierSource.ModifierSource_MARCH, appliesTo = target, value = values };
}
