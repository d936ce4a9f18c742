using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>The research can be started, or waits for other research or donations.</summary>
public sealed class AllianceBuildingNotResearchedCondition() : AllianceBuildingResearchCondition(
    DivinePowerState.CanStartResearch | DivinePowerState.LockedByDependency | DivinePowerState.DonationNeeded);
