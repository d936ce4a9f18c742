using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Another alliance holds it.</summary>
public sealed class AllianceBuildingActiveInvadedStateCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Invaded, ConstructionPointsPerSecond: 0 });
