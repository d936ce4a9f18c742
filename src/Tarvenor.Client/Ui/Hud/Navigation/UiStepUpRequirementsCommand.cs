using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Returns to the building for which the player met a requirement, once only resources are missing.</summary>
public sealed class UiStepUpRequirementsCommand : Command
{
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IBuildingRestrictionProvider BuildingRestrictionProvider { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlotSignal { get; set; }

    public override void Execute()
    {
        int slot = SelectionModel.PeekRequirementsStack();
        if (slot == UiSelectionModel.INVALID_SLOT_ID) return;
        var restriction = BuildingRestrictionProvider.GetBuildRestriction(BuildingDataProvider.GetType(slot), BuildingDataProvider.GetLevel(slot));
        if ((restriction & ~UiBuildingRestriction.NotEnoughResources) != 0) return;
        SelectionModel.PopRequirementsStack();
        GoToSlotSignal.Dispatch(slot, UiActionButtonType.UpgradeBuilding);
        // Otherwise the back button would lead through the dialogs of the requirement that has just been met.
        UiView.DialogManager?.ClearHistory(keepLast: true);
    }
}
