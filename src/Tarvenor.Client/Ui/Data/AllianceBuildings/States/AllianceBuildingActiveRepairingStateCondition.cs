using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Troops are repairing it.</summary>
public sealed class AllianceBuildingActiveRepairingStateCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Repairing, CurrentTroopCapacity: > 0 });
