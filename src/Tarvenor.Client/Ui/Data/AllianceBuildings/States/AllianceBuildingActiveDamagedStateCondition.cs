using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Nobody repairs it.
public sealed class AllianceBuildingActiveDamagedStateCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Repairing, CurrentTroopCapacity: 0 });
