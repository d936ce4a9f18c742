using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Nobody defends it.</summary>
public sealed class AllianceBuildingActiveUnprotectedCondition() : AllianceBuildingInfoCondition(
    info => info.CurrentTroopCapacity == 0 && info.IsActionPossible(AllianceBuildingAction.Attack));
