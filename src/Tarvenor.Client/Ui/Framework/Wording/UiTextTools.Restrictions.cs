/*
 * Turns restriction flags into one text that tells the player why a building, troop or ceremony is
 * not available. Several flags can be set at once, so each method tests them in a fixed order and
 * the first match decides; the order of the tests is the priority. The short and the long troop
 * text are chosen separately and must keep the same order to name the same reason. For buildings
 * and troops, an empty text means that no flag known here was set.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Reasons why something is not possible.</summary>
public static partial class UiTextTools
{
    const string LOCA_PREFIX_TROOPRESTRICTION_LONG = "enums.UiTroopRestrictionLong";

    /// <summary>Reasons whose texts are the same for all troops, by priority.</summary>
    static readonly UiTroopRestriction[] s_commonReasons =
        [UiTroopRestriction.BuildingLocked, UiTroopRestriction.CannotBeProduced, UiTroopRestriction.TooManyTasksActive];

    /// <summary>Of several reasons, returns the one that takes longest to resolve.</summary>
    public static string GetBuildingRestrictionText(UiBuildingRestriction restriction, UiBuildingType type, int currentLevel)
    {
        // With both this flag and NotEnoughResources set, only the palace level is mentioned, as
        // resources alone would not help.
        if (restriction.HasFlag(PalaceLevelNotReached))
        {
            var buildings = UiView.Data.BuildingDataProvider;
            int palace = buildings.GetPalaceLevelForAmountIncrease(type);
            // A locked type cannot be built at all before that palace level. Otherwise the level
            // allows one more of it.
            return buildings.IsLocked(type)
                ? FormatBuildRestrictionTextUnlockedAtPalaceLevelX(palace)
                : Fill("base.buildings.one_more_at_palace_level", palace);
        }
        if (restriction.HasFlag(BuildingRequirementNotReached))
        {
            // The current level matters only here, to find what the next upgrade requires.
            var needed = UiView.Data.BuildingDataProvider.GetNextUpgradeRequirement(type, currentLevel);
            return FormatBuildRestrictionTextRequireBuilding(needed.buildingType, needed.level);
        }
        // This is the restriction flag, not the provider's IsLocked method used above. It gives no
        // level, as the text names no condition.
        if (restriction.HasFlag(IsLocked)) return Localize("base.buildings.building_locked_indefinitely");
        if (restriction.HasFlag(MaxLevelReached)) return Localize("base.buildings.maximumlevelreached");
        if (restriction.HasFlag(MaxAmountReached)) return Localize("base.buildings.maximumamountreached");
        if (restriction.HasFlag(TooManyTasksActive)) return Localize("base.buildings.toomanytasksactive");
        return restriction.HasFlag(NotEnoughResources) ? Localize("base.buildings.insuficientresources") : "";
    }

    /// <summary>A short text for the most important reason.</summary>
    public static string GetTroopRestrictionShort(UiTroopRestriction restriction, bool isFortification)
    {
        // Fortifications have a text of their own, whose key has "_fortification" at the end.
        if (restriction.HasFlag(UiTroopRestriction.DivinePowerNotYetActivated))
            return Localize("troops.locked_by.divine_power_short" + (isFortification ? "_fortification" : ""), false);
        if (restriction.HasFlag(UiTroopRestriction.BuildingLocked)) return Named("enums.UiTroopRestriction", UiTroopRestriction.BuildingLocked);
        if (restriction.HasFlag(UiTroopRestriction.CannotBeProduced)) return Named("enums.UiTroopRestriction", UiTroopRestriction.CannotBeProduced);
        if (restriction.HasFlag(UiTroopRestriction.TooManyTasksActive)) return Either("TooManyTasksActive", "FortificationsTooManyTasksActive");
        // Missing resources are reported only if the capacity is not exceeded; with both flags
        // set, the capacity is the reason shown.
        if (!restriction.HasFlag(UiTroopRestriction.TrainingCapacityExceeded))
            return restriction.HasFlag(UiTroopRestriction.NotEnoughResources) ? Named("enums.UiTroopRestriction", UiTroopRestriction.NotEnoughResources) : "";
        // MaxedOut only refines an exceeded capacity, so it is not looked at without that flag.
        return restriction.HasFlag(UiTroopRestriction.MaxedOut)
            ? Either("MaxedOut", "FortificationsCapacityExceededMaxedOut")
            : Either("TrainingCapacityExceeded", "FortificationsCapacityExceeded");

        // Takes the key endings as strings, because the wording for fortifications is chosen by
        // key and not by the flag's name.
        string Either(string ofTroops, string ofFortifications) => Localize("enums.UiTroopRestriction", isFortification ? ofFortifications : ofTroops, false);
    }

    /// <summary>Explains the same reason in full, with the remedy.</summary>
    /// <param name="divinePowerId">What unlocks the troop.</param>
    public static string GetTroopRestrictionLong(UiTroopRestriction restriction, UiTroopId troopType, bool isFortification, string divinePowerId)
    {
        if (restriction.HasFlag(UiTroopRestriction.DivinePowerNotYetActivated))
            return StringFormat.Format(Localize("troops.locked_by.divine_power" + (isFortification ? "_fortification" : ""), false),
                GetDivinePowerName(divinePowerId), GetTroopType(troopType));
        // The array's order matches the tests in GetTroopRestrictionShort. Change both together,
        // or the two texts may give different reasons.
        foreach (var reason in s_commonReasons)
            if (restriction.HasFlag(reason)) return Named(LOCA_PREFIX_TROOPRESTRICTION_LONG, reason);
        if (!restriction.HasFlag(UiTroopRestriction.TrainingCapacityExceeded))
            return restriction.HasFlag(UiTroopRestriction.NotEnoughResources)
                ? Named(LOCA_PREFIX_TROOPRESTRICTION_LONG, UiTroopRestriction.NotEnoughResources)
                : "";
        if (restriction.HasFlag(UiTroopRestriction.MaxedOut))
            return Localize(LOCA_PREFIX_TROOPRESTRICTION_LONG, isFortification ? "FortificationsCapacityExceededMaxedOut" : "MaxedOut", false);
        // The text has placeholders for the kind of unit, in the plural through count 2, and for
        // the building concerned: Stronghold for fortifications, Barracks for troops.
        return StringFormat.Format(Named(LOCA_PREFIX_TROOPRESTRICTION_LONG, UiTroopRestriction.TrainingCapacityExceeded),
            Localize(isFortification ? "troops.names.fortification" : "troops.names.troops", false, 2),
            GetBuildingName(isFortification ? UiBuildingType.Stronghold : UiBuildingType.Barracks));
    }

    /// <summary>
    /// Reduces combined flags to a single member, since the key needs the name of one. Having to
    /// claim comes first, then a running ceremony, then too many tasks. Without any of them, the
    /// text for None is returned, not an empty one.
    /// </summary>
    public static string FormatCeremonyRestriction(UiCeremonyRestriction restriction) => Named("enums.UiCeremonyRestriction",
        restriction.HasFlag(UiCeremonyRestriction.NeedsToClaimFirst) ? UiCeremonyRestriction.NeedsToClaimFirst
        : restriction.HasFlag(UiCeremonyRestriction.AlreadyRunning) ? UiCeremonyRestriction.AlreadyRunning
        : restriction.HasFlag(UiCeremonyRestriction.TooManyTasksRunning) ? UiCeremonyRestriction.TooManyTasksRunning
        : UiCeremonyRestriction.None);

    public static string FormatBuildRestrictionTextUnlockedAtPalaceLevelX(int level) => Fill("base.buildings.unlockedatpalacelevelx", level);
    /// <summary>
    /// The building's name goes into the first placeholder and the level into the second, so
    /// translations must keep these numbers.
    /// </summary>
    public static string FormatBuildRestrictionTextRequireBuilding(UiBuildingType buildingType, int level) =>
        Fill("base.buildings.requiresbuildinglevelx", GetBuildingName(buildingType), level);
    public static string FormatBuildingTasksRestriction(uint runningTasks, uint maxTasks) => Fill("base.buildings.xofytasks", runningTasks, maxTasks);
}
