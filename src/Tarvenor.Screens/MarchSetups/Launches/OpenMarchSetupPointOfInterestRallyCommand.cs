/*
 * Selects a new rally on the given place and opens the march setup for it, or only tells the
 * player that he needs an alliance.
 */
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>Opens the march setup for a new rally on a large place of the map.</summary>
public abstract class OpenMarchSetupPointOfInterestRallyCommand : Command
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    protected void OpenDialog(WmEntityType targetType, long placeableId)
    {
        if (!UiView.Data.PlayerDataProvider.InAlliance())
        {
            MessageBoxTools.ShowAllianceMembershipRequired();
            return;
        }
        SelectionModel.SelectNewRally(targetType, placeableId);
        // The rally's launch later sends this kind along for alliance buildings and throne wars
        // locations.
        SelectionModel.RallySelectionData.MarchType = Shr.MarchType.MarchType_RALLY_ATTACK;
        DialogType.MarchSetup.OpenDialog(closeOthers: true);
    }
}
