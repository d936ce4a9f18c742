using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Troops are building it.</summary>
public sealed class AllianceBuildingConstructingStateCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Constructing, CurrentTroopCapacity: > 0 });
