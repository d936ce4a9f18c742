using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Returns to the building for which the player met a requirement, once only resources are missing.
/// A screen that he has opened in the meantime stays, because he may be writing a letter there.</summary>
public sealed class UiStepUpRequirementsCommand : Command
{
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IBuildingRestrictionProvider BuildingRestrictionProvider { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlotSignal { get; set; }

    /// <summary>Whether the player is still at the requirement, or at the speed-ups for it.</summary>
    bool IsStillThere => UiView.DialogManager?.GetCurrentDialogType() switch
    {
        null or DialogType.Invalid => true,
        DialogType.Inventory => StateModel.InventoryContext == UiInventoryContext.SpeedUpBuilding,
        var open => SelectionScreens.OfBuilding.Contains(open.Value),
    };

    public override void Execute()
    {
        int slot = SelectionModel.PeekRequirementsStack();
        if (slot == UiSelectionModel.INVALID_SLOT_ID || !IsStillThere) return;
        var restriction = BuildingRestrictionProvider.GetBuildRestriction(BuildingDataProvider.GetType(slot), BuildingDataProvider.GetLevel(slot));
        if ((restriction & ~UiBuildingRestriction.NotEnoughResources) != 0) return;
        SelectionModel.PopRequirementsStack();
        GoToSlotSignal.Dispatch(slot, UiActionButtonType.UpgradeBuilding);
        // Otherwise the back button would lead through the dialogs of the requirement that has just been met.
        UiView.DialogManager?.ClearHistory(keepLast: true);
    }
}
