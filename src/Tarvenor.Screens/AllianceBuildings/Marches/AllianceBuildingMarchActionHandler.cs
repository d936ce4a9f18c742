/*
 * Translates clicks on marches into orders or dialogs. Recalling goes straight to the order
 * classes, while starting and speeding up first store the target in the shared selection model and
 * then open the next dialog. Mind the argument order: OnMarchDismiss takes the march id first, but
 * RecallMarch takes the building id first, and both are long.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Marches;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Marches;

/// <summary>Carries out what the player does with the marches at a building.</summary>
public sealed class AllianceBuildingMarchActionHandler
{
    [Inject] public AllianceBuildingOrders BuildingOrders { get; set; }
    [Inject] public MarchOrders MarchOrders { get; set; }
    [Inject] public IAllianceBuildingsDataProvider DataProvider { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    /// <summary>Calls the player's own march back.</summary>
    public bool OnMarchLeave(long marchId) => MarchOrders.Recall(marchId);
    /// <summary>Sends the march of another member home.</summary>
    public bool OnMarchDismiss(long marchId, long buildingId) => BuildingOrders.RecallMarch(buildingId, marchId);
    public bool OnDisband(long buildingId) => BuildingOrders.RecallAllMarches(buildingId);

    /// <summary>Opens the army setup for the building.</summary>
    public bool OnMarchStart(long buildingId)
    {
        // Needs a known building with at least one coordinate, and aims at the first. Otherwise it
        // returns false, with selection and dialogs untouched.
        if (DataProvider.GetAllianceBuildingInfo(buildingId) is not { Coordinates: [var tile, ..] }) return false;
        // The selection has to be set before the dialog opens, because OpenDialog is not told the
        // target.
        SelectionModel.UpdateSelectedCoordinates(tile, WmEntityType.AllianceBuilding);
        SelectionModel.SelectPlainMarch();
        return DialogType.MarchSetup.OpenDialog(closeOthers: true);
    }

    public bool OnMarchSpeedUp(long marchId)
    {
        // The signal carries no march id, so the march must be selected before it is dispatched.
        SelectionModel.SetSelectedMarchId(marchId);
        OpenInventorySignal.Dispatch(UiInventoryContext.SpeedUpMarch, UiResourceType.Invalid, false, 0);
        return true;
    }
}
