/*
 * Reads the selected building type and level, asks what restricts the upgrade, and does nothing if
 * nothing does. Otherwise it pushes the slot and dispatches one of two signals.
 * UiStepUpRequirementsCommand later peeks at that stack to lead back.
 */
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using static Tarvenor.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Opens what blocks the selected building's upgrade, and remembers the building on the requirements stack.</summary>
public sealed class UiStepDownRequirementsCommand : Command
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IBuildingRestrictionProvider BuildingRestrictionProvider { get; set; }
    [Inject] public IBuildingProgressProvider BuildingProgressProvider { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlotSignal { get; set; }
    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }

    public override void Execute()
    {
        var (type, level) = (SelectionModel.BuildingType, SelectionModel.BuildingLevel);
        var restriction = BuildingRestrictionProvider.GetBuildRestriction(type, level);
        if (restriction == None) return;
        // Pushes the current slot, so it has to run before a signal leads the player to another
        // one.
        SelectionModel.PushCurrentSlotToRequirementsStack();
        // Missing resources are masked out: a full task queue, with or without them, leads to the
        // slot that finishes first. Other restrictions, or no running task, lead to the required
        // building.
        if ((restriction & ~NotEnoughResources) == TooManyTasksActive && BuildingProgressProvider.GetEarliestFinishedBuildingSlot(out int slot, out _))
            GoToSlotSignal.Dispatch(slot, UiActionButtonType.UpgradeBuilding);
        else GoToBuildingSignal.Dispatch(BuildingDataProvider.GetNextUpgradeRequirement(type, level).buildingType, UiActionButtonType.UpgradeBuilding);
    }
}
