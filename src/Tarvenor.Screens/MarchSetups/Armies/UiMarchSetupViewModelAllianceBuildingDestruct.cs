namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// Troops that tear down an invaded building.
public sealed class UiMarchSetupViewModelAllianceBuildingDestruct : UiMarchSetupViewModelAllianceBuildingConstruction
{
    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.AllianceBuildingDestruct;
    protected override UiModifierTarget WorkSpeed => UiModifierTarget.AbDestructionSpeed;
    public override bool IsHostileMarch => true;
}
