using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Troops are building it.
public sealed class AllianceBuildingConstructingStateCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Constructing, CurrentTroopCapacity: > 0 });
