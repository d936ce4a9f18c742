namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>Sends defenders to a building of the alliance, or to a place of the throne wars that it holds.</summary>
public sealed class MarchSetupLaunchBehaviourGarrison : MarchSetupLaunchBehaviourBase
{
    protected override void StartMarchPreConditionsChecked()
    {
        var target = ViewModel.Target;
        if (target.Type is not (WmEntityType.AllianceBuilding or WmEntityType.ThroneWarsLocation)) return;
        var (troops, guardian) = (AppliedTroops(), AppliedGuardianUniqueId());
        Send(march => march.SendArmy(target.Id, troops, guardian, target.Type, shield: false, 0, UiResourceType.Invalid, UiMarchType.Garrison));
    }
}
