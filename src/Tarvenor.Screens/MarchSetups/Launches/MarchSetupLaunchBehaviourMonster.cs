/*
 * Sends the army together with its stamina cost, and labels the start button for the hunt.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>Hunts a beast, which takes stamina.</summary>
public sealed class MarchSetupLaunchBehaviourMonster : MarchSetupLaunchBehaviourBase
{
    public override string GetLocalizedStartLabel() => UiTextTools.Localize("base.setuparmy.start_monster_attack");

    protected override void StartMarchPreConditionsChecked()
    {
        var target = ViewModel.Target;
        // Read now, like the troops, because the request may be made later. The base class has
        // already refused a negative cost where stamina is required.
        int stamina = ViewModel.GetStaminaCosts();
        var (troops, guardian, shield) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed);
        Send(march => march.SendArmy(target.Id, troops, guardian, target.Type, shield, stamina, UiResourceType.Stamina, UiMarchType.Invalid));
    }
}
