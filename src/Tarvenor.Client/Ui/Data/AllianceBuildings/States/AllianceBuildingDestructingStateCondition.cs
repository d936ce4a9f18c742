using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// Invaders are tearing it down.
public sealed class AllianceBuildingDestructingStateCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Invaded, ConstructionPointsPerSecond: < 0 });
