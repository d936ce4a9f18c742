/*
 * Runs the best fit logic of the farming march against the amount that can be plundered from an
 * alliance building, not a farming ground's current amount.
 */
namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>Gathering at a resource building of the alliance.</summary>
public sealed class UiMarchSetupViewModelAllianceBuildingFarming : UiMarchSetupViewModelFarming
{
    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.AllianceBuildingFarming;
    protected override string GetMarchInfoToolTipKeyPostfix => "ALLIANCE_RESOURCE";

    public override double GetTargetLootAmount() => Data.AllianceBuildingsDataProvider.GetPlunderResourcesAmount(Target.Id) + CAPACITY_PRECISION_BUFFER;
}
