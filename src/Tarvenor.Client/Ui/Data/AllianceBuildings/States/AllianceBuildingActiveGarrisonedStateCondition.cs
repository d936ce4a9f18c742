using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Troops defend it.</summary>
public sealed class AllianceBuildingActiveGarrisonedStateCondition() : AllianceBuildingInfoCondition(
    info => info.CurrentTroopCapacity > 0 && info.IsActionPossible(AllianceBuildingAction.Garrison));
