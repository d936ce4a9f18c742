/*
 * Gives the localised names and descriptions of enumeration members. A typical call goes through
 * Named, which gets the member's name from NameOf, joins it to a prefix with a dot and calls
 * Localize without the cache. Methods whose keys have another shape call NameOf and Localize
 * themselves. Because member names are part of the keys, renaming a member also changes the text
 * that is looked up.
 */
using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Names of enumeration members. The text keys end with the member's name, so a value without a member throws.</summary>
public static partial class UiTextTools
{
    public static string GetBuildingName(UiBuildingType type) => Named("enums.UiBuildingType", type);
    /// <summary>
    /// Converts to the interface's own enumeration first, so both overloads read the same texts.
    /// </summary>
    public static string GetBuildingName(Shr.BuildingType type) => GetBuildingName(UiEnumHelper.Convert(type));
    public static string GetBuildingDescription(UiBuildingType type) => Named("base.buildingdescriptions", type);
    /// <summary>
    /// Shares its prefix with GetBuildingDescription; "infodialog_" before the member's name keeps
    /// the two sets of keys apart.
    /// </summary>
    public static string GetBuildingInfoDialogDescription(UiBuildingType type) => Localize("base.buildingdescriptions", $"infodialog_{NameOf(type)}", false);
    public static string GetBuildingStatus(UiBuildingState state) => Named("enums.UiBuildingState", state);
    public static string GetBuildingSupportType(UiSupportedType type) => Named("enums.supporttypes", type);
    /// <summary>
    /// Buildings have no bonus texts of their own here: the name of the modifier target is shown.
    /// </summary>
    public static string GetBuildingBonusInfo(UiModifierTarget target) => GetModifierTargetName(target);
    public static string GetActionText(UiActionButtonType type) => Named("enums.UiActionButtonType", type);

    /// <summary>
    /// Returns the name of the troop. Messages about training and about locked troops insert it
    /// too.
    /// </summary>
    public static string GetTroopType(UiTroopId id) => Named("troops.names", id);
    public static string GetTroopDescription(UiTroopId id) => Named("troops.descriptions", id);
    /// <summary>
    /// The count is not shown; 2 merely stands for "many" to select the plural form.
    /// </summary>
    public static string GetTroopAttributeText(UiTroopAttribute attribute, bool plural) => Named("enums.UiTroopAttribute", attribute, plural ? 2 : 1);

    /// <summary>
    /// Goes past Named because it wants the cached lookup, which Named switches off.
    /// </summary>
    public static string GetResourceTypeName(UiResourceType type) => Localize("enums.UiResourceType", NameOf(type), true);
    public static string GetLocalizedRarity(UiRarity rarity) => Named("enums.UiRarity", rarity);
    /// <summary>
    /// The member's name follows "title_" directly. Named would put a dot between them and miss the
    /// key.
    /// </summary>
    public static string GetBoostCategoryName(UiBoostCategory category) => NameOf(category).SetPrefix("base.time_boosts.title_").Localize(true, 1);
    public static string GetBoostCategoryDescription(UiBoostCategory category) => NameOf(category).SetPrefix("base.time_boosts.description_").Localize(true, 1);

    /// <summary>
    /// Reads the key that GetModifierTargetNameLocaKey builds, so change the prefix in both places.
    /// </summary>
    public static string GetModifierTargetName(UiModifierTarget target) => Named("enums.UiModifierTarget", target);
    public static string GetModifierTargetDescription(UiModifierTarget target) => Named("enums.UiModifierTargetDescription", target);
    /// <summary>
    /// The full key has the form "base.tooltips.", member name, "_ABS" or "_REL", then "_TITLE".
    /// </summary>
    public static string GetModifierRelOrAbsTitle(UiModifierTarget target, bool isAbsoluteBonus) =>
        Localize("base.tooltips", GetModifierLocaKey(target, isAbsoluteBonus) + "_TITLE", false);
    public static string GetModifierRelOrAbsDescription(UiModifierTarget target, bool isAbsoluteBonus) =>
        Localize("base.tooltips", GetModifierLocaKey(target, isAbsoluteBonus) + "_CONTENTS", false);
    public static string GetModifierSourceName(UiModifierSource source) => Named("enums.UiModifierSource", source);

    public static string GetAllianceRank(UiAllianceRank rank) => Named("enums.UiAllianceRank", rank);
    /// <summary>
    /// Has the same prefix as the overload that takes the type as a string, so both find the same
    /// texts.
    /// </summary>
    public static string GetAllianceBuildingName(AllianceBuildingType type) => Named("enums.AllianceBuildingType", type);
    public static string GetAllianceBuildingState(AllianceBuildingUiState state) => Named("enums.UiAllianceBuildingState", state);
    /// <summary>
    /// The prefix names an action at alliance buildings, not the enumeration, so each march type
    /// that is passed needs a text under it.
    /// </summary>
    public static string GetABMarchAction(UiMarchType type) => Named("enums.AllianceBuildingMarchAction", type);
    public static string FormatBattlePhaseResult(BattlePhaseResult result) => Named("enums.BattlePhaseResult", result);
    /// <summary>For an unknown type, the key ends with its number.</summary>
    public static string FormatMailType(UiMailType type) => Localize(FormatMailTypeKey(type));

    public static string GetElementalType(UiGuardianElementalType type) => Named("enums.UiGuardianElementalType", type);
    /// <summary>An unknown type shows its number.</summary>
    public static string GetGuardianTypeName(UiGuardianType type) => Localize(GetGuardianNameLocaKey(type.ToString()), false);
    public static string GetGuardianGearSlotName(UiGuardianGearSlot slot) => Named("enums.UiGuardianGearSlot", slot);
    public static string GetGuardianGearCategoryName(UiGuardianGearCategory category) => Named("enums.UiGuardianGearCategory", category);
    /// <summary>
    /// The prefix is shorter than the enumeration's name, so it cannot be derived from the type.
    /// </summary>
    public static string GetCraftableFilterOptionName(UiCraftableFilterOption option) => Named("enums.UiCraftableFilter", option);

    /// <summary>
    /// The count only selects the singular or plural form; it is not filled into the text.
    /// </summary>
    static string Named<T>(string prefix, T value, int count = 1) where T : struct, Enum => Localize(prefix, NameOf(value), false, count);
    /// <summary>All enumerations of the game are 32 bits wide.</summary>
    static string NameOf<T>(T value) where T : struct, Enum => EnumValuesCache.Instance.GetStringValue<T>(EnumInt32ToInt.Convert(value));
}
