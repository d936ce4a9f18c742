/*
 * Opens the march setup for a rally on the alliance building whose id was injected.
 */
namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

public sealed class OpenMarchSetupAllianceBuildingRallyCommand : OpenMarchSetupPointOfInterestRallyCommand
{
    [Inject] public long AllianceBuildingId { get; set; }

    public override void Execute() => OpenDialog(WmEntityType.AllianceBuilding, AllianceBuildingId);
}
