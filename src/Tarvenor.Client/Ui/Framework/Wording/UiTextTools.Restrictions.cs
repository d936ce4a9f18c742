using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Ui.Framework.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Ui.Framework.Wording;

/// Why something cannot be done now.
public static partial class UiTextTools
{
    /// Of several reasons the one that keeps the player longest.
    public static string GetBuildingRestrictionText(UiBuildingRestriction restriction, UiBuildingType type, int currentLevel)
    {
        if (restriction.HasFlag(PalaceLevelNotReached)) return FormatBuildRestrictionTextUnlockedAtPalaceLevelX(UiView.Data.BuildingDataProvider.GetPalaceLevelForAmountIncrease(type));
        if (restriction.HasFlag(BuildingRequirementNotReached))
        {
            var needed = UiView.Data.BuildingDataProvider.GetNextUpgradeRequirement(type, currentLevel);
            return FormatBuildRestrictionTextRequireBuilding(needed.buildingType, needed.level);
        }
        if (restriction.HasFlag(IsLocked)) return Localize("base.buildings.building_locked_indefinitely");
        if (restriction.HasFlag(MaxLevelReached)) return Localize("base.buildings.maximumlevelreached");
        if (restriction.HasFlag(MaxAmountReached)) return Localize("base.buildings.maximumamountreached");
        if (restriction.HasFlag(TooManyTasksActive)) return Localize("base.buildings.toomanytasksactive");
        return restriction.HasFlag(NotEnoughResources) ? Localize("base.buildings.insuficientresources") : "";
    }

    /// The reason that counts most, in a few words.
    public static string GetTroopRestrictionShort(UiTroopRestriction restriction, bool isFortification)
    {
        if (restriction.HasFlag(UiTroopRestriction.DivinePowerNotYetActivated)) return Localize("troops.locked_by.divine_power_short" + (isFortification ? "_fortification" : ""), false);
        if (restriction.HasFlag(UiTroopRestriction.BuildingLocked)) return Named("enums.UiTroopRestriction", UiTroopRestriction.BuildingLocked);
        if (restriction.HasFlag(UiTroopRestriction.CannotBeProduced)) return Named("enums.UiTroopRestriction", UiTroopRestriction.CannotBeProduced);
        string? name =
            restriction.HasFlag(UiTroopRestriction.TooManyTasksActive) ? isFortification ? "FortificationsTooManyTasksActive" : "TooManyTasksActive" :
            !restriction.HasFlag(UiTroopRestriction.TrainingCapacityExceeded) ? restriction.HasFlag(UiTroopRestriction.NotEnoughResources) ? "NotEnoughResources" : null :
            restriction.HasFlag(UiTroopRestriction.MaxedOut) ? isFortification ? "FortificationsCapacityExceededMaxedOut" : "MaxedOut" :
            isFortification ? "FortificationsCapacityExceeded" : "TrainingCapacityExceeded";
        return name == null ? "" : Localize("enums.UiTroopRestriction", name, false);
    }

    public static string FormatBuildRestrictionTextUnlockedAtPalaceLevelX(int level) => Fill("base.buildings.unlockedatpalacelevelx", level);
    public static string FormatBuildRestrictionTextRequireBuilding(UiBuildingType buildingType, int level) => Fill("base.buildings.requiresbuildinglevelx", GetBuildingName(buildingType), level);
    public static string FormatBuildingTasksRestriction(uint runningTasks, uint maxTasks) => Fill("base.buildings.xofytasks", runningTasks, maxTasks);
}
