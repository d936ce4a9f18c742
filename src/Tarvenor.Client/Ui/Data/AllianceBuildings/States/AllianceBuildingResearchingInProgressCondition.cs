using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>The research is under way.</summary>
public sealed class AllianceBuildingResearchingInProgressCondition() : AllianceBuildingResearchCondition(DivinePowerState.InResearch);
