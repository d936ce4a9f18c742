using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// Gathers at a farming ground, or at a building of the alliance.
public sealed class MarchSetupLaunchBehaviourFarming : MarchSetupLaunchBehaviourBase
{
    public override SceneObject? GetToolTipExtraContent() => null;

    protected override void StartMarchPreConditionsChecked()
    {
        var type = SelectionModel.SelectedWmEntityType;
        bool isBuilding = type == WmEntityType.AllianceBuilding;
        long target = isBuilding ? SelectionModel.SelectedAllianceBuilding?.Id ?? -1 : Data.FarmingGroundDataProvider.GetId();
        var (troops, guardian, shield) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed);
        Send(march => march.SendArmy(
            target, troops, guardian, type, shield, 0, UiResourceType.Invalid, isBuilding ? UiMarchType.Farming : UiMarchType.Invalid));
    }
}
