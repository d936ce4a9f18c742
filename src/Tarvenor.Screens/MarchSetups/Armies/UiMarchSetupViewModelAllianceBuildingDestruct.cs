/*
 * Sizes and fills the army as the construction march does, but counts as hostile and applies
 * destruction speed modifiers to the construction points.
 */
namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>Troops that tear down an invaded building.</summary>
public sealed class UiMarchSetupViewModelAllianceBuildingDestruct : UiMarchSetupViewModelAllianceBuildingConstruction
{
    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.AllianceBuildingDestruct;
    protected override UiModifierTarget WorkSpeed => UiModifierTarget.AbDestructionSpeed;
    public override bool IsHostileMarch => true;
}
