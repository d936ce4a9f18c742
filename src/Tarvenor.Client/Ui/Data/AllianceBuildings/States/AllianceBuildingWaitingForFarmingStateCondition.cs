using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Troops can gather there, but nobody does.</summary>
public sealed class AllianceBuildingWaitingForFarmingStateCondition() : AllianceBuildingInfoCondition(
    info => info.CurrentTroopCapacity == 0 && info.IsActionPossible(AllianceBuildingAction.Farm));
