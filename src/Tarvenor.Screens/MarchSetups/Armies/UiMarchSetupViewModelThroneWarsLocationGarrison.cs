namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// Troops that hold a place of the throne wars for the alliance.
public sealed class UiMarchSetupViewModelThroneWarsLocationGarrison : UiMarchSetupViewModelAttack
{
    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.ThroneWarsLocationGarrison;
}
