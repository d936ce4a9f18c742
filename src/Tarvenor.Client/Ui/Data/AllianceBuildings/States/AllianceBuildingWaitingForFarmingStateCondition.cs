using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Troops can gather there, but nobody does.
public sealed class AllianceBuildingWaitingForFarmingStateCondition() : AllianceBuildingInfoCondition(
    info => info.CurrentTroopCapacity == 0 && info.IsActionPossible(AllianceBuildingAction.Farm));
