/*
 * Turns the kind of setup into the kind of march and sends the army with it, at no cost in
 * stamina, once the base class has checked the march.
 */
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>Builds, repairs or tears down a building of an alliance.</summary>
public sealed class MarchSetupLaunchBehaviourConstruction : MarchSetupLaunchBehaviourBase
{
    protected override void StartMarchPreConditionsChecked()
    {
        // A setup that is neither for tearing down nor for repair counts as construction, so
        // another kind of work needs its own case here.
        var kind = ViewModel.MarchSetupType switch
        {
            UiMarchSetupViewModel.UiMarchSetupType.AllianceBuildingDestruct => UiMarchType.Destruct,
            UiMarchSetupViewModel.UiMarchSetupType.AllianceBuildingRepair => UiMarchType.Repair,
            _ => UiMarchType.Construct,
        };
        var target = ViewModel.Target;
        var (troops, guardian, shield) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed);
        Send(march => march.SendArmy(target.Id, troops, guardian, target.Type, shield, 0, UiResourceType.Invalid, kind));
    }
}
