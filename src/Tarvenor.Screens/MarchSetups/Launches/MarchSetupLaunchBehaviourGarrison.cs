using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// Sends defenders to a building of the alliance, or to a place of the throne wars that it holds.
public sealed class MarchSetupLaunchBehaviourGarrison : MarchSetupLaunchBehaviourBase
{
    protected override void StartMarchPreConditionsChecked()
    {
        var type = SelectionModel.SelectedWmEntityType;
        if (type is not (WmEntityType.AllianceBuilding or WmEntityType.ThroneWarsLocation)) return;
        long target = type == WmEntityType.AllianceBuilding
            ? SelectionModel.SelectedAllianceBuilding?.Id ?? -1 : SelectionModel.SelectedThroneWarsLocation.PlaceableId;
        var (troops, guardian) = (AppliedTroops(), AppliedGuardianUniqueId());
        Send(march => march.SendArmy(target, troops, guardian, type, shield: false, 0, UiResourceType.Invalid, UiMarchType.Garrison));
    }
}
