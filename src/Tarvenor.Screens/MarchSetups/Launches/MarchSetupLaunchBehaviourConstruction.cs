using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// Builds, repairs or tears down a building of an alliance.
public sealed class MarchSetupLaunchBehaviourConstruction : MarchSetupLaunchBehaviourBase
{
    protected override void StartMarchPreConditionsChecked()
    {
        var kind = ViewModel.MarchSetupType switch
        {
            UiMarchSetupViewModel.UiMarchSetupType.AllianceBuildingDestruct => UiMarchType.Destruct,
            UiMarchSetupViewModel.UiMarchSetupType.AllianceBuildingRepair => UiMarchType.Repair,
            _ => UiMarchType.Construct,
        };
        long target = SelectionModel.SelectedAllianceBuilding?.Id ?? -1;
        var (troops, guardian, shield) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed);
        Send(march => march.SendArmy(target, troops, guardian, WmEntityType.AllianceBuilding, shield, 0, UiResourceType.Invalid, kind));
    }
}
