using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// The alliance has not reached the level that the research needs.
public sealed class AllianceBuildingLockedByResearchCondition() : AllianceBuildingResearchCondition(DivinePowerState.LockedByLevel);
