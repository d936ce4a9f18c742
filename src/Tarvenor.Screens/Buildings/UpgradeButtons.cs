using static Tarvenor.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>The buttons that the upgrade panel shows.</summary>
[Flags]
enum UpgradeButtons
{
    None = 0,
    /// <summary>Finishes at once for ankhs, which also pay for missing resources.</summary>
    Instant = 1,
    Buy = 2,
    GoToRequirement = 4,
    GoToInventory = 8,
}

static class UpgradeButtonsRule
{
    public const UiBuildingRestriction MISSING_REQUIREMENT = PalaceLevelNotReached | BuildingRequirementNotReached;

    /// <param name="canReachRequirement">Whether the required building, or a free slot for it, exists.</param>
    public static UpgradeButtons For(UiBuildingRestriction restriction, Func<bool> canReachRequirement)
    {
        if (restriction.HasFlag(MaxLevelReached)) return UpgradeButtons.None;
        bool lacksRequirement = (restriction & MISSING_REQUIREMENT) != 0, isQueueBusy = restriction.HasFlag(TooManyTasksActive),
            isPoor = restriction.HasFlag(NotEnoughResources);
        var buttons = UpgradeButtons.None;
        if (!lacksRequirement) buttons |= UpgradeButtons.Instant;
        if (!lacksRequirement && !isQueueBusy && !isPoor) buttons |= UpgradeButtons.Buy;
        if (isQueueBusy || lacksRequirement && canReachRequirement()) buttons |= UpgradeButtons.GoToRequirement;
        if (isPoor && !lacksRequirement && !isQueueBusy) buttons |= UpgradeButtons.GoToInventory;
        return buttons;
    }
}
