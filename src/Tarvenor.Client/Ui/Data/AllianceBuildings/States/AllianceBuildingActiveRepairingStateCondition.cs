using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Troops are repairing it.
public sealed class AllianceBuildingActiveRepairingStateCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Repairing, CurrentTroopCapacity: > 0 });
