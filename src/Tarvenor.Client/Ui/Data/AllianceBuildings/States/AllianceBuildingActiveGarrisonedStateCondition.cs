using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Troops defend it.
public sealed class AllianceBuildingActiveGarrisonedStateCondition() : AllianceBuildingInfoCondition(
    info => info.CurrentTroopCapacity > 0 && info.IsActionPossible(AllianceBuildingAction.Garrison));
