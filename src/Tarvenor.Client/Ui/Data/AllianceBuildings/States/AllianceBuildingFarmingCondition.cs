using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Troops gather there.
public sealed class AllianceBuildingFarmingCondition() : AllianceBuildingInfoCondition(
    info => info.CurrentTroopCapacity > 0 && info.IsActionPossible(AllianceBuildingAction.Farm));
