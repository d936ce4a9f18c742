using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Another alliance holds it.
public sealed class AllianceBuildingActiveInvadedStateCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Invaded, ConstructionPointsPerSecond: 0 });
