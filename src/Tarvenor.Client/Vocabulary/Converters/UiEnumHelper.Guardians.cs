/*
 * Translates guardians, their states, elements and gear from the server's values into those of the
 * screens. Names are words and go both ways through a table; the other conversions go one way.
 * Those with a switch match members by name, while gear values keep their number after a range
 * check. Rarity and tier are checked as they arrive and then shifted by one: rarity 0 becomes 1,
 * and tier 1 becomes 0. Values outside what is known fall to a None, Invalid or NotSummoned
 * member.
 */
namespace Tarvenor.Vocabulary.Converters;

/// <summary>Guardians and their gear.</summary>
public static partial class UiEnumHelper
{
    /// <summary>The server names guardians by what they look like.</summary>
    static readonly EnumPairs<string, GuardianName> s_guardianNames = new(
        "", GuardianName.None,
        ("MONSTER_ELEMENTAL_EARTH_GENIE", GuardianName.Aker),
        ("MONSTER_UNDERWORLD_DARK_DEMON", GuardianName.Apophis),
        ("MONSTER_SIEGE_MONKEY", GuardianName.Baba),
        ("MONSTER_HEALER_PHOENIX", GuardianName.Phoenix),
        ("MONSTER_ELEMENTAL_FIRE_DRAGON", GuardianName.Droconos),
        ("MONSTER_HEALER_TREE", GuardianName.Entmoor),
        ("MONSTER_SIEGE_ELEPHANT", GuardianName.Jerjes),
        ("MONSTER_UNDERWORLD_LIGHT_LION", GuardianName.Maahes),
        ("MONSTER_ELEMENTAL_THUNDER_BULL", GuardianName.Mnevis),
        ("MONSTER_ELEMENTAL_ICE_GENIE", GuardianName.Scoll),
        ("MONSTER_ASSASSIN_FELINE", GuardianName.Sekhmet),
        ("MONSTER_ELEMENTAL_FIRE_GIRL", GuardianName.Seshat),
        ("MONSTER_UNDERWORLD_DARK_GENIE", GuardianName.Sutekh),
        ("MONSTER_ASSASSIN_CROCODILE", GuardianName.Sobek),
        ("MONSTER_SIEGE_RHINO", GuardianName.Moloch));

    /// <summary>
    /// A type without an arm reads as None, so a new type of the server needs one before the
    /// screens can tell it apart.
    /// </summary>
    public static UiGuardianType Convert(Resp.GuardianType type) => type switch
    {
        Resp.GuardianType.GuardianType_ASSASSIN => UiGuardianType.Assassin,
        Resp.GuardianType.GuardianType_HEALER => UiGuardianType.Healer,
        Resp.GuardianType.GuardianType_SIEGE => UiGuardianType.Siege,
        Resp.GuardianType.GuardianType_ELEMENTAL => UiGuardianType.Elemental,
        Resp.GuardianType.GuardianType_UNDERWORLD => UiGuardianType.Underworld,
        _ => UiGuardianType.None,
    };

    /// <summary>
    /// Several states are not carried over one to one. SUMMONED and ESCAPED both become Summoned,
    /// so the screens cannot tell them apart afterwards, and RESURRECTING becomes Sacrificed. A
    /// state without an arm counts as NotSummoned.
    /// </summary>
    public static UiGuardianState Convert(Resp.GuardianState state) => state switch
    {
        Resp.GuardianState.GuardianState_CAPTURED => UiGuardianState.Captured,
        Resp.GuardianState.GuardianState_TOBESACRIFICED => UiGuardianState.ToBeSacrificed,
        Resp.GuardianState.GuardianState_SUMMONED => UiGuardianState.Summoned,
        Resp.GuardianState.GuardianState_RESURRECTING => UiGuardianState.Sacrificed,
        Resp.GuardianState.GuardianState_RELEASED => UiGuardianState.Released,
        Resp.GuardianState.GuardianState_ESCAPED => UiGuardianState.Summoned,
        _ => UiGuardianState.NotSummoned,
    };

    /// <summary>
    /// None and Invalid mean different things here: None is the server's own answer that there is
    /// no element, Invalid is a value without an arm.
    /// </summary>
    public static UiGuardianElementalType Convert(Resp.GuardianElementalType type) => type switch
    {
        Resp.GuardianElementalType.GuardianElementalType_NONE => UiGuardianElementalType.None,
        Resp.GuardianElementalType.GuardianElementalType_FIRE => UiGuardianElementalType.Fire,
        Resp.GuardianElementalType.GuardianElementalType_ICE => UiGuardianElementalType.Ice,
        Resp.GuardianElementalType.GuardianElementalType_EARTH => UiGuardianElementalType.Earth,
        Resp.GuardianElementalType.GuardianElementalType_THUNDER => UiGuardianElementalType.Thunder,
        Resp.GuardianElementalType.GuardianElementalType_VENOM => UiGuardianElementalType.Venom,
        _ => UiGuardianElementalType.Invalid,
    };

    /// <summary>
    /// Lets an attack's damage type be handled as a guardian's element. Damage of any other type
    /// gives Invalid, not None, unlike GuardianElementalType_NONE in the overload above.
    /// </summary>
    public static UiGuardianElementalType Convert(Shr.DamageType type) => type switch
    {
        Shr.DamageType.DamageType_FIRE => UiGuardianElementalType.Fire,
        Shr.DamageType.DamageType_ICE => UiGuardianElementalType.Ice,
        Shr.DamageType.DamageType_EARTH => UiGuardianElementalType.Earth,
        Shr.DamageType.DamageType_THUNDER => UiGuardianElementalType.Thunder,
        Shr.DamageType.DamageType_VENOM => UiGuardianElementalType.Venom,
        _ => UiGuardianElementalType.Invalid,
    };

    /// <summary>One more than on the wire.</summary>
    public static UiGuardianRarity Convert(Resp.GuardianRarity rarity) =>
        IsWithin((int)rarity, 0, 2) ? (UiGuardianRarity)(rarity + 1) : UiGuardianRarity.Invalid;
    /// <summary>One less than on the wire.</summary>
    public static UiTier Convert(Shr.Tier tier) => IsWithin((int)tier, 1, 4) ? (UiTier)(tier - 1) : UiTier.None;

    /// <summary>
    /// Gives the server's word for a guardian, the reverse of ConvertGuardianNameString. A name
    /// without a row gives the table's default text.
    /// </summary>
    public static string Convert(GuardianName name) => s_guardianNames.Left(name);
    /// <summary>
    /// Null is answered before the lookup, as a dictionary throws on a null key. The word must
    /// match exactly, case included, and an unknown one gives None.
    /// </summary>
    public static GuardianName ConvertGuardianNameString(string? name) => name == null ? GuardianName.None : s_guardianNames.Right(name);

    /// <summary>
    /// Slots keep their number, so 4 stays 4. A value such as 0 becomes Invalid.
    /// </summary>
    public static UiGuardianGearSlot Convert(Resp.GuardianGearSlot slot) => IsWithin((int)slot, 1, 6) ? (UiGuardianGearSlot)slot : UiGuardianGearSlot.Invalid;
    /// <summary>
    /// The fallback is None here, while slot and state fall back to Invalid, so the three need
    /// different tests for an unknown value.
    /// </summary>
    public static UiGuardianGearCategory Convert(Resp.GuardianGearCategory category) =>
        IsWithin((int)category, 1, 3) ? (UiGuardianGearCategory)category : UiGuardianGearCategory.None;
    /// <summary>
    /// The cast relies on equal numbers in both enumerations; reordering one of them would change
    /// the state without an error.
    /// </summary>
    public static UiGuardianGearState Convert(Resp.GuardianGearState state) =>
        IsWithin((int)state, 1, 3) ? (UiGuardianGearState)state : UiGuardianGearState.Invalid;
}
