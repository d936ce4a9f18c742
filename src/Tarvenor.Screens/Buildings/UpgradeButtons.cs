using static Tarvenor.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Ui.Screens.Buildings;

/// The ways that an upgrade panel offers.
[Flags]
enum UpgradeButtons
{
    None = 0,
    /// Have it done at once for ankhs. They also pay for what is missing.
    Instant = 1,
    Buy = 2,
    GoToRequirement = 4,
    GoToInventory = 8,
}

static class UpgradeButtonsRule
{
    public const UiBuildingRestriction MISSING_REQUIREMENT = PalaceLevelNotReached | BuildingRequirementNotReached;

    /// <param name="canReachRequirement">There is a building to go to, or a place for it.</param>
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
