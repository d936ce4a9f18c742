using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Nobody works on the new building.
public sealed class AllianceBuildingWaitingForConstructionCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Constructing, CurrentTroopCapacity: 0 });
