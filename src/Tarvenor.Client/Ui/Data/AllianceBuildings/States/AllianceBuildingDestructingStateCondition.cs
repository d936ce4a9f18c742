using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Invaders are tearing it down.</summary>
public sealed class AllianceBuildingDestructingStateCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Invaded, ConstructionPointsPerSecond: < 0 });
