/*
 * Decides what a building slot offers and what a click on it does. GetActions looks up the offers
 * for the building's type and status; the action list, the visit check and the default action all
 * derive from it. Selection callbacks turn a pick into ExecuteAction, at once or after the delay
 * in VisitLater. Visit and the demolition methods take their slot from the shared SelectionModel,
 * so the selection must be made before they run.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Hud.Actions;

namespace Tarvenor.Ui.Hud;

/// The actions of buildings, and the reaction to a click on a building slot.
public sealed partial class UiActionBar
{
    [Inject] public UiStartBuildingTaskSignal StartBuildingTaskSignal { get; set; }

    /// Seconds before the list of new buildings opens, while the camera flies to the slot.
    [Authored] public float m_createBuildingDelay = 0.3f;

    /// <summary>
    /// Decides whether an upgrade action opens the Upgrading dialog or the Upgrade one.
    /// </summary>
    internal static bool IsSelectedBuildingAtWork => Data.BuildingDataProvider.GetStatus(SelectionModel.BuildingSlotId)
        is UiBuildingState.Constructing or UiBuildingState.Upgrading or UiBuildingState.Destructing;

    public static bool CanVisitBuilding(int slotId) => GetActions(slotId).Enter;

    /// Fills `result` with the actions that the building on the slot offers in its present state.
    public static void ExtractBuildingActions(List<UiActionButtonType> result, int slotId)
    {
        var (buildings, offers) = (Data.BuildingDataProvider, GetActions(slotId));
        var type = buildings.GetType(slotId);
        // The caller's list is emptied first, so it can be reused. The order of the additions is
        // the order of the result, with custom actions last.
        result.Clear();
        if (offers.Status) result.Add(UiActionButtonType.BuildingInfo);
        if (offers.Enter) result.Add(UiActionButtonType.VisitBuilding);
        // At the highest level, such as 5 of 5, the upgrade is left out even if the definition
        // offers it.
        if (offers.Upgrade && buildings.GetLevel(slotId) < buildings.GetMaxLevel(slotId)) result.Add(UiActionButtonType.UpgradeBuilding);
        if (offers.Destroy) result.Add(UiActionButtonType.DestroyBuilding);
        if (offers.Move) result.Add(UiActionButtonType.MoveBuilding);
        // A type without a wrapper or custom actions adds nothing here.
        foreach (var custom in BuildingActionsDefinition.GetActionListWrapper(type)?.CustomActions ?? [])
            if (custom.IsSet(offers.BuildingState)) result.Add(custom.ActionButton);
    }

    protected override void OnBuildingSelected(int slot, BuildingPickMode pickMode)
    {
        // An empty slot is tested first, so it leads to a visit whatever the pick mode. On a
        // building, a VisitBuilding pick does nothing if it can't be entered; it doesn't fall back
        // to the default dialog.
        if (Data.BuildingDataProvider.GetType(slot) == UiBuildingType.Invalid) VisitLater();
        else if (pickMode == BuildingPickMode.VisitBuilding && CanVisitBuilding(slot)) ExecuteAction(UiActionButtonType.VisitBuilding);
        else if (pickMode == BuildingPickMode.OpenDefaultDialog) ExecuteAction(GetDefaultAction(slot));
    }

    protected override void OnPointOfInterestDeselected(PointOfInterestType type)
    {
        if (type != PointOfInterestType.ParadeGround) DialogManager?.CloseCurrent();
    }

    static BuildingAction GetActions(int slot) =>
        BuildingActionsDefinition.GetActions(Data.BuildingDataProvider.GetType(slot), Data.BuildingDataProvider.GetStatus(slot));

    /// <summary>
    /// Invalid matches no case in ExecuteAction, so a building without a default dialog opens
    /// nothing.
    /// </summary>
    static UiActionButtonType GetDefaultAction(int slot) => GetActions(slot).DefaultDialog switch
    {
        DefaultDialog.Status => UiActionButtonType.BuildingInfo,
        DefaultDialog.Upgrade => UiActionButtonType.UpgradeBuilding,
        DefaultDialog.Enter => UiActionButtonType.VisitBuilding,
        _ => UiActionButtonType.Invalid,
    };

    void OnPointOfInterestSelected()
    {
        if (SelectionModel.SelectedPointOfInterestType == PointOfInterestType.ParadeGround) VisitLater();
    }

    /// Drops the visit if the player has selected something else during the delay.
    void VisitLater()
    {
        // Remembered now and compared when the delay ends. If the player picks slot A and then B
        // within 0.3 seconds, the call for A finds B selected and stops.
        var picked = SelectionModel.Scenode;
        // An inactive bar doesn't wait; the visit then happens at once.
        if (SceneObject.ActiveInHierarchy) DelayedCall(m_createBuildingDelay, VisitPicked);
        else VisitPicked();

        void VisitPicked()
        {
            if (SelectionModel.Scenode == picked) ExecuteAction(UiActionButtonType.VisitBuilding);
        }
    }

    static void Visit(UiActionButtonType type)
    {
        // The parade ground is opened by its dialog type and needs no valid slot, so it is tested
        // before the slot.
        if (SelectionModel.SelectedPointOfInterestType == PointOfInterestType.ParadeGround) OpenDialog(DialogType.ParadeGround);
        else if (SelectionModel.IsValidSlot) DialogManager?.OpenByBuildingState(SelectionModel.BuildingSlotId, type, BuildingsModelChangeType.None);
    }

    /// Moving begins without a selection, so that the building's panel closes and all slots can be seen.
    static void ToggleMoveMode()
    {
        // Read once before the calls below, so that clearing the selection and setting the mode
        // follow the same decision.
        bool begins = !SelectionModel.IsInMoveMode;
        if (begins) SelectionModel.NotifyScenodePicked(null, BuildingPickMode.DoNothing);
        SelectionModel.SetSelectionMode(begins ? UiSelectionMode.Move : UiSelectionMode.Default);
    }

    void ExecuteActionDestroyBuilding()
    {
        // Counts all buildings that are not idle. With a maximum of 2, one busy building still
        // allows the demolition, while two lead to the message and back to BuildingInfo.
        if (Data.BuildingDataProvider.GetNonIdleCount() >= Data.BuildingProgressProvider.GetMaximumQueueCount())
        {
            MessageBox?.ShowInfo("base.errors.headline", "base.buildings.toomanytasksactive", _ => Select(UiActionButtonType.BuildingInfo));
            return;
        }
        // Stays selected while the question is open. Confirming resets it to Invalid through
        // Destroy, and declining returns to BuildingInfo.
        SelectedAction = UiActionButtonType.DestroyBuilding;
        MessageBox?.ShowDestroySelectedBuilding(_ => Destroy(), _ => Select(UiActionButtonType.BuildingInfo));
    }

    bool Destroy()
    {
        // Type, slot and level are read when the player confirms, not when the question appears.
        StartBuildingTaskSignal.Dispatch(UiActionButtonType.DestroyBuilding, SelectionModel.BuildingType,
            SelectionModel.BuildingSlotId, SelectionModel.BuildingLevel);
        return Select(UiActionButtonType.Invalid);
    }

    /// <summary>
    /// The constant result lets the message box callbacks select an action and return in a single
    /// expression.
    /// </summary>
    bool Select(UiActionButtonType type)
    {
        SelectedAction = type;
        return true;
    }
}
