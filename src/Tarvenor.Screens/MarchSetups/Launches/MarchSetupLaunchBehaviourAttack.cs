namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// Attacks a city, or whoever holds a farming ground.
public sealed class MarchSetupLaunchBehaviourAttack : MarchSetupLaunchBehaviourBase
{
    protected override void StartMarchPreConditionsChecked()
    {
        var target = ViewModel.Target;
        var (troops, guardian, shield) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed);
        Send(march => march.SendArmy(target.Id, troops, guardian, target.Type, shield, 0, UiResourceType.Invalid, UiMarchType.Invalid));
    }
}
