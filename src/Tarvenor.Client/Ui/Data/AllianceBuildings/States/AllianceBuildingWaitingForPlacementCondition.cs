using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>The research is done.</summary>
public sealed class AllianceBuildingWaitingForPlacementCondition() : AllianceBuildingResearchCondition(DivinePowerState.Finished);
