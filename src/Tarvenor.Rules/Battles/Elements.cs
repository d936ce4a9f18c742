/*
 * Links the elemental type of a guardian to its kind of damage and to two modifier targets.
 * `BattleSide` looks up the element of each guardian in a field battle, and `BattleModifiers` goes
 * through all elements to learn which targets count.
 */
using static Tarvenor.Proto.Response.GuardianElementalType;
using static Tarvenor.Proto.Shared.DamageType;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules.Battles;

/// <summary>The elements of guardians, with the modifier targets for their damage and for the protection against it.</summary>
static class Elements
{
    /// <summary>
    /// `Damage` is summed over the modifiers of the guardian's own army, `Protection` over those of
    /// the enemy's armies.
    /// </summary>
    public sealed record Element(Shr.DamageType Type, Shr.ModifierTarget Damage, Shr.ModifierTarget Protection);

    /// <summary>
    /// A type without an entry counts as no element, so its guardians deal no elemental damage.
    /// </summary>
    static readonly Dictionary<Resp.GuardianElementalType, Element> s_all = new()
    {
        [GuardianElementalType_FIRE] = new(DamageType_FIRE, ModifierTarget_FIRE_DAMAGE, ModifierTarget_FIRE_PROTECTION),
        [GuardianElementalType_ICE] = new(DamageType_ICE, ModifierTarget_ICE_DAMAGE, ModifierTarget_ICE_PROTECTION),
        [GuardianElementalType_EARTH] = new(DamageType_EARTH, ModifierTarget_EARTH_DAMAGE, ModifierTarget_EARTH_PROTECTION),
        [GuardianElementalType_THUNDER] = new(DamageType_THUNDER, ModifierTarget_THUNDER_DAMAGE, ModifierTarget_THUNDER_PROTECTION),
        [GuardianElementalType_VENOM] = new(DamageType_VENOM, ModifierTarget_VENOM_DAMAGE, ModifierTarget_VENOM_PROTECTION),
    };

    public static IEnumerable<Element> All => s_all.Values;

    /// <summary>Returns null for guardians without an element.</summary>
    public static Element? Of(Resp.GuardianData guardian) => s_all.GetValueOrDefault(guardian.elementalDamageType);
}
