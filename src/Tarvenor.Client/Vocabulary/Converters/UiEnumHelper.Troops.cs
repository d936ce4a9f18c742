/*
 * Converts troop ids, categories and attributes, and recognises troops by name. Ids share their
 * numbers with the wire and are cast within a range, while categories and attributes go through
 * tables. Names are resolved against the members of UiTroopId by way of EnumValuesCache, so they
 * have to match the screen enumeration, not the wire's. Text that may not be a troop should pass
 * IsTroopName before GetEnumForTroopName is called.
 */
using Tarvenor.Core;

namespace Tarvenor.Vocabulary.Converters;

/// <summary>Troops and fortifications.</summary>
public static partial class UiEnumHelper
{
    /// <summary>
    /// TroopType on the wire corresponds to the category here, not to a single troop; single troops
    /// are TroopId.
    /// </summary>
    static readonly EnumPairs<Shr.TroopType, UiTroopCategory> s_troopCategories = new(
        Shr.TroopType.TroopType_INVALID, UiTroopCategory.Invalid,
        (Shr.TroopType.TroopType_MORTAL, UiTroopCategory.Mortal),
        (Shr.TroopType.TroopType_SPECIAL, UiTroopCategory.Special),
        (Shr.TroopType.TroopType_IMMORTAL, UiTroopCategory.Immortal),
        (Shr.TroopType.TroopType_FORTIFICATION, UiTroopCategory.Fortification));

    /// <summary>
    /// The fallback pair is NONE and None rather than an invalid value. UiTroopAttribute.All has no
    /// row, because its conversion is handled apart from the table.
    /// </summary>
    static readonly EnumPairs<Shr.TroopAttribute, UiTroopAttribute> s_troopAttributes = new(
        Shr.TroopAttribute.TroopAttribute_NONE, UiTroopAttribute.None,
        (Shr.TroopAttribute.TroopAttribute_SIEGE, UiTroopAttribute.Siege),
        (Shr.TroopAttribute.TroopAttribute_RANGED, UiTroopAttribute.Ranged),
        (Shr.TroopAttribute.TroopAttribute_CAVALRY, UiTroopAttribute.Cavalry),
        (Shr.TroopAttribute.TroopAttribute_PLUNDERER, UiTroopAttribute.Plunderer),
        (Shr.TroopAttribute.TroopAttribute_INFANTRY, UiTroopAttribute.Infantry),
        (Shr.TroopAttribute.TroopAttribute_UNDEAD, UiTroopAttribute.Undead),
        (Shr.TroopAttribute.TroopAttribute_FORTIFICATION, UiTroopAttribute.Fortification),
        (Shr.TroopAttribute.TroopAttribute_TRAP, UiTroopAttribute.Trap));

    /// <summary>
    /// Ids 1 to 32 keep their number; 0 and 33 give INVALID. New troops need the upper bound raised
    /// in both directions.
    /// </summary>
    public static UiTroopId Convert(Shr.TroopId id) => IsWithin((int)id, 1, 32) ? (UiTroopId)id : UiTroopId.INVALID;
    public static Shr.TroopId Convert(UiTroopId id) => IsWithin((int)id, 1, 32) ? (Shr.TroopId)id : Shr.TroopId.TroopId_INVALID;

    /// <summary>Of a name from the game's definitions, like "TROOP_T1_DAMAGER". Throws for any other text.</summary>
    public static UiTroopId GetEnumForTroopName(string name) => (UiTroopId)EnumValuesCache.Instance.String2Enum<UiTroopId>(name);

    /// <summary>
    /// Asks without throwing, which makes it the test to run ahead of GetEnumForTroopName.
    /// </summary>
    public static bool IsTroopName(string name) => EnumValuesCache.Instance.Contains<UiTroopId>(name);

    /// <summary>
    /// Relies on the four undead tiers being numbered in one run; a troop numbered between them
    /// would count as undead.
    /// </summary>
    public static bool IsUndead(UiTroopId id) => id is >= UiTroopId.UNDEAD_T1 and <= UiTroopId.UNDEAD_T4;

    public static UiTroopCategory Convert(Shr.TroopType type) => s_troopCategories.Right(type);
    public static Shr.TroopType Convert(UiTroopCategory category) => s_troopCategories.Left(category);
    /// <summary>
    /// All doesn't survive a round trip: it is sent as TroopAttribute_INVALID, which has no row in
    /// the table and so comes back as None.
    /// </summary>
    public static UiTroopAttribute Convert(Shr.TroopAttribute attribute) => s_troopAttributes.Right(attribute);

    /// <summary>"All" is no attribute to the server, anything but a single attribute is "none".</summary>
    public static Shr.TroopAttribute Convert(UiTroopAttribute attribute) =>
        attribute == UiTroopAttribute.All ? Shr.TroopAttribute.TroopAttribute_INVALID : s_troopAttributes.Left(attribute);
}
