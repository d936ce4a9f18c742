/*
 * Decides which modules an opened report consists of and in which order they are added.
 * `CreateModules` prepares the view model and `m_modules`, then chooses by mail type. The types in
 * its own switch are finished there and return; the others get the resources first and go on to
 * `CreateOtherModules`. Some modules also depend on the data, such as the location, the survivors
 * or the leader.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Reports;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Ui.Screens.Reports;

// Chooses the modules of a report.
public sealed partial class UiReport
{
    void CreateModules()
    {
        // Both need the report before the first module is added: `ViewModel` supplies the troops,
        // and `AddModule` hands the `ReportId` of `m_modules` to each new module.
        ViewModel.Initialize(ReportId);
        m_modules.ReportId = ReportId;
        switch (Type)
        {
            case UiMailType.FarmingReport:
                CreateFarmingModules();
                return;
            case UiMailType.SpyReport:
                if (IsAtAllianceBuilding) m_modules.AddModule(ModuleType.AllianceBuildingTarget);
                m_modules.AddModule(ModuleType.Parties);
                m_modules.AddResources();
                m_modules.AddSpyParticipantsBreakdown();
                return;
            case UiMailType.RewardReport:
                m_modules.AddModule(ModuleType.RewardList);
                return;
            case UiMailType.AllianceBuildingReport:
                foreach (var module in GetAllianceBuildingModules(ReportData.GetSummaryType(ReportId))) m_modules.AddModule(module);
                return;
        }
        // The types that return above either place the resources themselves, as spy reports do
        // after the parties, or go without this module.
        m_modules.AddResources();
        CreateOtherModules();
    }

    bool IsAtAllianceBuilding => ReportData.GetLocationType(ReportId) == WmEntityType.AllianceBuilding;

    /// <summary>
    /// The arms are tried from the top, so the exact values come before the two predicates. A
    /// summary that matches none of them gets the construction details.
    /// </summary>
    public static ModuleType[] GetAllianceBuildingModules(Shr.ReportSummary summary) => summary switch
    {
        ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_RESOURCE_GROUND or ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_CITADEL =>
            [ModuleType.Parties, ModuleType.DemolishDetails],
        ReportSummary_ALLIANCE_BUILDING_INVADED => [ModuleType.AllianceBuildingTarget, ModuleType.Parties],
        _ when summary.IsAbDestroyedReport() => [ModuleType.Parties, ModuleType.DestroyedDetails],
        _ when summary.Is2ndPartyAllianceBuildingDestroyedReport() => [ModuleType.Parties],
        _ => [ModuleType.ConstructedDetails],
    };

    void CreateFarmingModules()
    {
        // The two conditions are independent: a report without resources and without gathering
        // guardians of its leader ends up with no module at all.
        if (ReportData.GetResourceTypeCount(ReportId) > 0) m_modules.AddModule(ModuleType.Parties);
        int leader = ReportData.GetLeaderId(ReportId, attacker: true);
        if (ReportData.HasGuardians(ReportId, ReportGuardianType.Gathering, leader)) m_modules.AddParticipant(leader, hasHeader: true);
    }

    void CreateOtherModules()
    {
        switch (Type)
        {
            case UiMailType.BattleReport:
                if (IsAtAllianceBuilding) m_modules.AddModule(ModuleType.AllianceBuildingTarget);
                m_modules.AddModule(ModuleType.Parties);
                if (ReportData.HasSurvivors(ReportId) && Data.FeatureFlagDataProvider.ReportsShouldDisplayPowerComposition())
                    m_modules.AddModule(ModuleType.PowerComposition);
                break;
            case UiMailType.MonsterReport:
                m_modules.AddModule(ModuleType.Parties);
                ReportData.GetBattlePhaseResult(ReportId, out _, out var field);
                // If the field phase was skipped, the parties stand alone. Otherwise the player
                // who reads the report is added, not the leader of the hunt.
                if (field != BattlePhaseResult.Skipped) m_modules.AddParticipant(Data.PlayerDataProvider.GetId(), hasHeader: true);
                break;
            case UiMailType.DetectedSpyReport:
                if (IsAtAllianceBuilding) m_modules.AddModule(ModuleType.AllianceBuildingTarget);
                if (ReportData.GetLeaderId(ReportId, attacker: true) > 0) m_modules.AddModule(ModuleType.Parties);
                break;
            case UiMailType.ContinuousEventReport:
                m_modules.AddModule(ModuleType.ContinuousEvent);
                break;
            case UiMailType.ScheduledEventReport:
                m_modules.AddModule(ModuleType.ScheduledEvent);
                break;
            case UiMailType.TradeReport:
                m_modules.AddModule(ModuleType.Parties);
                break;
            // The guardian types are recognized by a method, which a constant label cannot do,
            // hence the pattern with a guard. A type that matches no case keeps just the
            // resources, if there are any.
            case var type when IsGuardianReport(type):
                CreateGuardianModules();
                break;
        }
    }

    /// <summary>Each rescued guardian is shown with its owner.</summary>
    void CreateGuardianModules()
    {
        m_modules.AddModule(ModuleType.Parties);
        ReportData.GetGuardians(ReportId, ReportGuardianType.Rescued, -1, out var rescued);
        // The list may be null, which counts as no rescued guardians.
        foreach (var (index, guardian) in (rescued ?? []).Index())
        {
            int owner = guardian.owner.id;
            // `guardianIndex` counts the earlier guardians of the same owner: for the owners 7, 9,
            // 7 it is 0, 0, 1. Only the first of the three has the header.
            m_modules.AddParticipant(owner, hasHeader: index == 0, guardianIndex: rescued!.Take(index).Count(other => other.owner.id == owner));
        }
    }
}
