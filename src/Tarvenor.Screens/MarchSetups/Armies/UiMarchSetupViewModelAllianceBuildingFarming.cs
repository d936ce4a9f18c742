namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// Gathering at a resource building of the alliance.
public sealed class UiMarchSetupViewModelAllianceBuildingFarming : UiMarchSetupViewModelFarming
{
    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.AllianceBuildingFarming;
    protected override string GetMarchInfoToolTipKeyPostfix => "ALLIANCE_RESOURCE";

    protected override double GetTargetLootAmount() =>
        Data.AllianceBuildingsDataProvider.GetPlunderResourcesAmount(SelectionModel.SelectedAllianceBuilding?.Id ?? -1) + CAPACITY_PRECISION_BUFFER;
}
