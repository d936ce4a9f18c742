namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>Troops that hold a place of the throne wars for the alliance.</summary>
public sealed class UiMarchSetupViewModelThroneWarsLocationGarrison : UiMarchSetupViewModelAttack
{
    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.ThroneWarsLocationGarrison;
    /// <summary>Guards may stand there under the shield of their own city.</summary>
    public override bool IsHostileMarch => false;
}
