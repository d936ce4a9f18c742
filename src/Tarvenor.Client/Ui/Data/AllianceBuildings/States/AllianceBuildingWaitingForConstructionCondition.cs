using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Nobody works on the new building.</summary>
public sealed class AllianceBuildingWaitingForConstructionCondition() : AllianceBuildingInfoCondition(
    info => info is { State: AllianceBuildingState.Constructing, CurrentTroopCapacity: 0 });
