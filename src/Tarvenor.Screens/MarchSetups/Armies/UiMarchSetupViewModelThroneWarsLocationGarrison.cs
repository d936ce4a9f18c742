namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// Troops that hold a place of the throne wars for the alliance.
public sealed class UiMarchSetupViewModelThroneWarsLocationGarrison : UiMarchSetupViewModelAttack
{
    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.ThroneWarsLocationGarrison;
    /// Guards may stand there under the shield of their own city.
    public override bool IsHostileMarch => false;
}
