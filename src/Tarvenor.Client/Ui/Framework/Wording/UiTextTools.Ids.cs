using Tarvenor.Core;
using Tarvenor.Frame.Locales;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Names of game objects that are identified by an id.</summary>
public static partial class UiTextTools
{
    public static string GetDivinePowerName(string id) => Localize("base.divine_powers", id, false);

    /// <summary>All levels of a power share one description, whose key has no level.</summary>
    public static string GetDivinePowerDescription(string? id) =>
        id?.LastIndexOf('_') is >= 0 and var end ? Localize("base.divine_powers_descriptions", id[..end], false) : "";

    public static string? GetGuardianName(string? id) => string.IsNullOrEmpty(id) ? id : Localize(GetGuardianNameLocaKey(id), false);
    /// <summary>Counts evolutions as the stars do: the lowest is the first.</summary>
    public static string FormatGuardianRank(string level, int evolution) => Fill("base.troops.guardian_level_evolution", level, evolution + 1);
    public static string GetGuardianSkill(string id) => Localize("enums.skills", id, false);
    public static string GetGuardianGearName(string groupId) => Localize("base.guardian_gear_names", groupId, false);
    public static string GetBoundToGuardian(string guardianId) =>
        StringFormat.Format(Localize("base.guardian_gear.bound_to", false), GetGuardianName(guardianId));
    public static string GetMaterialName(string material) => Localize("base.guardians", material, false);

    /// <summary>For resources that are also items, such as "GOLD" or guardian materials.</summary>
    public static string GetNameForResourceItem(string item) =>
        UiEnumHelper.GetResourceTypeFromItem(item) is var type and not UiResourceType.Invalid ? GetResourceTypeName(type) : GetMaterialName(item);

    public static string GetItemName(string id) => Localize("base.itemnames", id.ToUpperInvariant(), false);
    public static string GetRewardName(string category, string type) => GetItemName(type);

    /// <summary>Empty if the item has no description.</summary>
    public static string GetItemDescription(string id) =>
        $"base.itemdescriptions.{id}" is var key && LocalizationManager.KeyExists(key) ? Localize(key, false) : "";

    public static string GetGiftName(string type) => Localize("base.giftnames", type, false);
    public static string GetCeremonyName(string locaKey) => Localize("base.ceremonies", locaKey, false);
    public static string GetBuildingImprovementType(string type) => Localize("base.buildingimprovement", type, false);
    public static string GetMonsterName(string type) => Localize("base.monsters", type, false);
    public static string GetApostateName(string name) => Localize("base.dungeons", name, false);
    public static string GetScheduledEventName(string id) => Localize("base.scheduled_event_names", id, false);
    public static string GetAllianceBuildingName(string type) => Localize("enums.AllianceBuildingType", type, false);
    public static string GetLeagueName(int league) => Localize("base.scheduled_event_league", $"league_{Plain(league)}", false);

    /// <summary>A shrine is named after its guardian.</summary>
    public static string GetFarmingGroundTypeName(UiResourceType resource, string? guardianType) =>
        resource == UiResourceType.Worship && !string.IsNullOrEmpty(guardianType)
            ? StringFormat.Format(Localize("base.farminggroundtype.shrine_with_guardiantype", false), GetGuardianName(guardianType))
            : Named("base.farminggroundtype", resource);

    public static string FormatFarmingGroundWithLevel(int level) => StringFormat.Format(Localize("base.map.farmingground_with_level", false), Plain(level));

    /// <summary>The name of the action that opens the building; null if it has no screen.</summary>
    public static string? GetVisitText(UiBuildingType type) =>
        $"enums.visitbuilding.{NameOf(type)}" is var key && LocalizationManager.KeyExists(key) ? LocalizationManager.GetString(key) : null;
}
