using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// The research is done.
public sealed class AllianceBuildingWaitingForPlacementCondition() : AllianceBuildingResearchCondition(DivinePowerState.Finished);
