/*
 * Turns a building type into a slot and leaves the rest to UiGoToSlotCommand. When the player
 * lacks the building, a visit or upgrade becomes the creation of one in the first empty slot.
 */
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Opens the highest building of a type, or the first free slot where it can be built.</summary>
public sealed class UiGoToBuildingCommand : Command
{
    [Inject] public UiBuildingType Type { get; set; }
    [Inject] public UiActionButtonType Action { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlot { get; set; }

    public override void Execute()
    {
        int slot = BuildingDataProvider.GetSlotIdWithHighestLevel(Type);
        // Both actions belong to one pattern, so the slot test applies to each. Other actions are
        // passed on with -1.
        if (slot == -1 && Action is UiActionButtonType.VisitBuilding or UiActionButtonType.UpgradeBuilding)
        {
            // Tells the building menu what is wanted, so it is set before the slot is opened.
            SelectionModel.WantedBuildingType = Type;
            GoToSlot.Dispatch(BuildingDataProvider.GetFirstEmptySlot(Type), UiActionButtonType.CreateBuilding);
        }
        else GoToSlot.Dispatch(slot, Action);
    }
}
