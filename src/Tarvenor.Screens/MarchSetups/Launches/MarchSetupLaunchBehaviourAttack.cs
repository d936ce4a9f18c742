using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// Attacks a city, or whoever holds a farming ground.
public sealed class MarchSetupLaunchBehaviourAttack : MarchSetupLaunchBehaviourBase
{
    protected override void StartMarchPreConditionsChecked()
    {
        var type = SelectionModel.SelectedWmEntityType;
        long target = type switch
        {
            WmEntityType.FarmingGround => Data.FarmingGroundDataProvider.GetId(),
            WmEntityType.City => Data.CityDataProvider.CityId,
            _ => -1,
        };
        var (troops, guardian, shield) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed);
        Send(march => march.SendArmy(target, troops, guardian, type, shield, 0, UiResourceType.Invalid, UiMarchType.Invalid));
    }
}
