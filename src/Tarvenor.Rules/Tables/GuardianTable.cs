/*
 * Builds the fixed list of guardian kinds once, when the class is first used. Each row of All
 * joins a type, name, rarity and element with one target of its own and a list of six further
 * targets. Kinds of type assassin, healer, siege and underworld share one list per type, while
 * Elemental makes a list for each elemental kind. The lists must stay above All, because static
 * initializers run in textual order and All would otherwise receive null. MissionTable turns each
 * kind that is not premium into a chain of hunts.
 */
using static Tarvenor.Proto.Response.GuardianElementalType;
using static Tarvenor.Proto.Response.GuardianRarity;
using static Tarvenor.Proto.Response.GuardianType;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules.Tables;

/// <summary>The definitions of all guardians. The beasts on the map are of the same kinds.</summary>
public static class GuardianTable
{
    /// <summary>
    /// No row below depends on these limits. The hunts in MissionTable have their own count of ten
    /// steps, so raising the level here adds no missions.
    /// </summary>
    public const int HIGHEST_LEVEL = 30, HIGHEST_EVOLUTION = 5;

    /// <summary>
    /// CROCODILE and FELINE hold this same array instance, not copies, so a change to its elements
    /// would show in both.
    /// </summary>
    static readonly Shr.ModifierTarget[] s_assassin =
        [
            ModifierTarget_TROOP_FIELD_DAMAGE, ModifierTarget_INFANTRY_DAMAGE, ModifierTarget_ARMY_SPEED, ModifierTarget_CAVALRY_DAMAGE,
            ModifierTarget_RANGED_DAMAGE, ModifierTarget_DECREASE_TROOP_DEFENSE,
        ];
    static readonly Shr.ModifierTarget[] s_healer =
        [
            ModifierTarget_TROOP_DEFENSE, ModifierTarget_HOSPITALIZATION_RATIO, ModifierTarget_INFANTRY_DEFENSE,
            ModifierTarget_RANGED_DEFENSE, ModifierTarget_CAVALRY_DEFENSE, ModifierTarget_MARCH_SIZE,
        ];
    static readonly Shr.ModifierTarget[] s_siege =
        [
            ModifierTarget_TROOP_SIEGE_DAMAGE, ModifierTarget_SIEGE_ATTACK, ModifierTarget_LOOT_CAPACITY, ModifierTarget_SIEGE_DEFENSE,
            ModifierTarget_DECREASE_FORTIFICATION_DAMAGE, ModifierTarget_MARCH_SIZE,
        ];
    static readonly Shr.ModifierTarget[] s_underworld =
        [
            ModifierTarget_IMPROVE_UNDEAD, ModifierTarget_UNDEAD_DAMAGE, ModifierTarget_ZOMBISM_RATIO, ModifierTarget_UNDEAD_DEFENSE,
            ModifierTarget_TROOP_FIELD_DAMAGE, ModifierTarget_DECREASE_TROOP_FIELD_DAMAGE,
        ];

    /// <summary>
    /// The element is independent of the type: PHOENIX is a healer with fire, and ELEPHANT is a
    /// siege guardian with earth. In the elemental rows, the element and the two arguments of
    /// Elemental are written separately and must be kept in agreement by hand. Names must differ
    /// within the list, since hunts are told apart by what identifies the guardian.
    /// </summary>
    public static IReadOnlyList<GuardianKind> All { get; } =
    [
        new(GuardianType_ASSASSIN, "CROCODILE", GuardianRarity_COMMON, GuardianElementalType_NONE, ModifierTarget_TRAIN_SPEED, s_assassin),
        new(GuardianType_ASSASSIN, "FELINE", GuardianRarity_EPIC, GuardianElementalType_VENOM, ModifierTarget_SPY_DETECTION, s_assassin),
        new(GuardianType_HEALER, "TREE", GuardianRarity_COMMON, GuardianElementalType_NONE, ModifierTarget_FOOD_PRODUCTION, s_healer),
        new(GuardianType_HEALER, "PHOENIX", GuardianRarity_LEGENDARY, GuardianElementalType_FIRE, ModifierTarget_HEAL_TIME, s_healer) { IsPremium = true },
        new(GuardianType_SIEGE, "MONKEY", GuardianRarity_COMMON, GuardianElementalType_NONE, ModifierTarget_BRICK_PRODUCTION, s_siege),
        new(GuardianType_SIEGE, "ELEPHANT", GuardianRarity_EPIC, GuardianElementalType_EARTH, ModifierTarget_GOLD_PRODUCTION, s_siege),
        new(GuardianType_SIEGE, "RHINO", GuardianRarity_EPIC, GuardianElementalType_NONE, ModifierTarget_FORTIFICATION_BUILD_TIME, s_siege),
        new(GuardianType_ELEMENTAL, "FIRE_DRAGON", GuardianRarity_LEGENDARY, GuardianElementalType_FIRE, ModifierTarget_RESEARCH_SPEED,
            Elemental(ModifierTarget_FIRE_DAMAGE, ModifierTarget_FIRE_PROTECTION)),
        new(GuardianType_ELEMENTAL, "ICE_GENIE", GuardianRarity_EPIC, GuardianElementalType_ICE, ModifierTarget_ENERGY_RECOVERY_RATE,
            Elemental(ModifierTarget_ICE_DAMAGE, ModifierTarget_ICE_PROTECTION)),
        new(GuardianType_ELEMENTAL, "EARTH_GENIE", GuardianRarity_EPIC, GuardianElementalType_EARTH, ModifierTarget_BRICK_PRODUCTION,
            Elemental(ModifierTarget_EARTH_DAMAGE, ModifierTarget_EARTH_PROTECTION)),
        new(GuardianType_ELEMENTAL, "THUNDER_BULL", GuardianRarity_LEGENDARY, GuardianElementalType_THUNDER, ModifierTarget_STAMINA_RECOVERY_RATE,
            Elemental(ModifierTarget_THUNDER_DAMAGE, ModifierTarget_THUNDER_PROTECTION)),
        new(GuardianType_ELEMENTAL, "FIRE_GIRL", GuardianRarity_EPIC, GuardianElementalType_FIRE, ModifierTarget_TRAIN_SPEED,
            Elemental(ModifierTarget_FIRE_DAMAGE, ModifierTarget_FIRE_PROTECTION)),
        new(GuardianType_UNDERWORLD, "DARK_DEMON", GuardianRarity_LEGENDARY, GuardianElementalType_NONE, ModifierTarget_CAPTURING_CHANCE, s_underworld),
        new(GuardianType_UNDERWORLD, "DARK_GENIE", GuardianRarity_EPIC, GuardianElementalType_NONE, ModifierTarget_DECREASE_SACRIFICE_TIMER, s_underworld),
        new(GuardianType_UNDERWORLD, "LIGHT_LION", GuardianRarity_LEGENDARY, GuardianElementalType_NONE, ModifierTarget_GOLD_PRODUCTION, s_underworld)
        {
            IsPremium = true,
        },
    ];

    /// <summary>The names of the guardian types, such as "ASSASSIN" and "HEALER".</summary>
    public static IEnumerable<string> Types => All.Select(g => g.TypeName).Distinct();

    /// <summary>
    /// Only the second and third entries vary. For FIRE_DRAGON the result is elemental force, fire
    /// damage, fire protection, field damage, troop defense and march size. Each call creates a new
    /// array, so FIRE_DRAGON and FIRE_GIRL have equal lists but do not share them.
    /// </summary>
    static Shr.ModifierTarget[] Elemental(Shr.ModifierTarget damage, Shr.ModifierTarget protection) =>
        [ModifierTarget_TROOP_ELEMENTAL_FORCE, damage, protection, ModifierTarget_TROOP_FIELD_DAMAGE, ModifierTarget_TROOP_DEFENSE, ModifierTarget_MARCH_SIZE];
}
