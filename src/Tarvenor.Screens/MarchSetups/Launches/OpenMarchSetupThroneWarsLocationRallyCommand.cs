/*
 * Opens the march setup for a rally on the throne wars location whose placeable id was injected.
 */
namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

public sealed class OpenMarchSetupThroneWarsLocationRallyCommand : OpenMarchSetupPointOfInterestRallyCommand
{
    [Inject] public long ThroneWarsLocationPlaceableId { get; set; }

    public override void Execute() => OpenDialog(WmEntityType.ThroneWarsLocation, ThroneWarsLocationPlaceableId);
}
