using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// Hunts a beast, which takes stamina.
public sealed class MarchSetupLaunchBehaviourMonster : MarchSetupLaunchBehaviourBase
{
    public override string GetLocalizedStartLabel() => UiTextTools.Localize("base.setuparmy.start_monster_attack");

    protected override void StartMarchPreConditionsChecked()
    {
        long target = Data.MonsterDataProvider.GetMonsterId();
        int stamina = ViewModel.GetStaminaCosts();
        var (troops, guardian, shield) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed);
        Send(march => march.SendArmy(
            target, troops, guardian, WmEntityType.Monster, shield, stamina, UiResourceType.Stamina, UiMarchType.Invalid));
    }
}
