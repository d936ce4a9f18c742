namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// Troops that tear down an invaded building.
public sealed class UiMarchSetupViewModelAllianceBuildingDestruct : UiMarchSetupViewModelAllianceBuildingConstruction
{
    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.AllianceBuildingDestruct;
    public override bool IsHostileMarch => true;
}
