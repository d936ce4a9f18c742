namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>Troops that repair a building of the alliance.</summary>
public sealed class UiMarchSetupViewModelAllianceBuildingRepair : UiMarchSetupViewModelAllianceBuildingConstruction
{
    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.AllianceBuildingRepair;
    protected override UiModifierTarget WorkSpeed => UiModifierTarget.AbRepairSpeed;
}
