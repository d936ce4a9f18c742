using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// The research can be started, or waits for other research or donations.
public sealed class AllianceBuildingNotResearchedCondition() : AllianceBuildingResearchCondition(
    DivinePowerState.CanStartResearch | DivinePowerState.LockedByDependency | DivinePowerState.DonationNeeded);
