using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Nobody repairs it.</summary>
public sealed class AllianceBuildingActiveDamagedStateCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Repairing, CurrentTroopCapacity: 0 });
