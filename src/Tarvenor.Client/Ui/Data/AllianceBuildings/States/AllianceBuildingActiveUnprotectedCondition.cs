using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Nobody defends it.
public sealed class AllianceBuildingActiveUnprotectedCondition() : AllianceBuildingInfoCondition(
    info => info.CurrentTroopCapacity == 0 && info.IsActionPossible(AllianceBuildingAction.Attack));
