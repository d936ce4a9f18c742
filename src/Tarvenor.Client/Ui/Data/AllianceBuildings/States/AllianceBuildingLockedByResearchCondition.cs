using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>The alliance has not reached the level that the research needs.</summary>
public sealed class AllianceBuildingLockedByResearchCondition() : AllianceBuildingResearchCondition(DivinePowerState.LockedByLevel);
