using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Navigation;

/// Finds the place of the best building of a type, or a free one where it could stand.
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
        if (slot == -1 && Action is UiActionButtonType.VisitBuilding or UiActionButtonType.UpgradeBuilding)
        {
            SelectionModel.WantedBuildingType = Type;
            GoToSlot.Dispatch(BuildingDataProvider.GetFirstEmptySlot(Type), UiActionButtonType.CreateBuilding);
        }
        else GoToSlot.Dispatch(slot, Action);
    }
}
