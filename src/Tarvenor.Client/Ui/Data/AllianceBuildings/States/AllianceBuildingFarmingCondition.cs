using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Troops gather there.</summary>
public sealed class AllianceBuildingFarmingCondition() : AllianceBuildingInfoCondition(
    info => info.CurrentTroopCapacity > 0 && info.IsActionPossible(AllianceBuildingAction.Farm));
