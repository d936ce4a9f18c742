namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>Gathers at a farming ground, or at a building of the alliance.</summary>
public sealed class MarchSetupLaunchBehaviourFarming : MarchSetupLaunchBehaviourBase
{
    public override SceneObject? GetToolTipExtraContent() => null;

    protected override void StartMarchPreConditionsChecked()
    {
        var target = ViewModel.Target;
        var (troops, guardian, shield) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed);
        Send(march => march.SendArmy(target.Id, troops, guardian, target.Type, shield, 0, UiResourceType.Invalid, UiMarchType.Farming));
    }
}
