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

    public static string FormatBuildRestrictionTextUnlockedAtPalaceLevelX(int level) => Fill("base.buildings.unlockedatpalacelevelx", level);
    public static string FormatBuildRestrictionTextRequireBuilding(UiBuildingType buildingType, int level) => Fill("base.buildings.requiresbuildinglevelx", GetBuildingName(buildingType), level);
    public static string FormatBuildingTasksRestriction(uint runningTasks, uint maxTasks) => Fill("base.buildings.xofytasks", runningTasks, maxTasks);
}
