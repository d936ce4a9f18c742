/*
 * Makes sure a slot can be acted on before the action runs: it checks the slot, switches to the
 * city if needed, selects the slot and then dispatches the action. In the switching case this
 * command ends early and hands slot and action to the next signal.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Selects a building slot and executes an action for it. If the action needs the city, the scene is switched first.</summary>
public sealed class UiGoToSlotCommand : Command
{
    [Inject] public int SlotId { get; set; }
    [Inject] public UiActionButtonType Action { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiExecuteBottomBarActionSignal ExecuteAction { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public UiSwitchToCityAndGoToSlotSignal SwitchToCityAndGoToSlotSignal { get; set; }

    public override void Execute()
    {
        if (SlotId == UiSelectionModel.INVALID_SLOT_ID) return;
        var type = BuildingDataProvider.GetType(SlotId);
        // Creating, upgrading and locked buildings need the city in view. Other actions need it
        // only if scenes are not loaded additively.
        bool mustBeSeen = Action is UiActionButtonType.CreateBuilding or UiActionButtonType.UpgradeBuilding
            || !ApplicationModel.LoadScenesAdditive || BuildingDataProvider.IsLocked(type);
        if (!ApplicationModel.InsideCity && mustBeSeen)
        {
            SwitchToCityAndGoToSlotSignal.Dispatch(SlotId, Action);
            return;
        }
        // The action works on the selection, so it is dropped when the slot cannot be selected.
        if (!SelectionModel.SelectSlot(SlotId)) return;
        ExecuteAction.Dispatch(
            type == UiBuildingType.Invalid ? UiActionButtonType.CreateBuilding :
            BuildingDataProvider.IsLocked(type) ? UiActionButtonType.BuildingInfo : Action);
    }
}
