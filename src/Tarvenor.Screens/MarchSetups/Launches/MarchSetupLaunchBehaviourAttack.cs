/*
 * Sends the chosen army to the target with neither a march kind nor a cost, from values read
 * before Send because the request may be made frames later.
 */
namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>Attacks a city, or whoever holds a farming ground.</summary>
public sealed class MarchSetupLaunchBehaviourAttack : MarchSetupLaunchBehaviourBase
{
    protected override void StartMarchPreConditionsChecked()
    {
        var target = ViewModel.Target;
        var (troops, guardian, shield) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed);
        Send(march => march.SendArmy(target.Id, troops, guardian, target.Type, shield, 0, UiResourceType.Invalid, UiMarchType.Invalid));
    }
}
