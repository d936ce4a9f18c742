using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// The research is under way.
public sealed class AllianceBuildingResearchingInProgressCondition() : AllianceBuildingResearchCondition(DivinePowerState.InResearch);
