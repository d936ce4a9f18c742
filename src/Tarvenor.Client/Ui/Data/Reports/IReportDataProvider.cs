using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Mails;

namespace Tarvenor.Ui.Data.Reports;

/// <summary>The reports of the player: a mailbox whose letters tell of marches, battles, spies and events.
/// Before a report is opened only its header is known.</summary>
public partial interface IReportDataProvider : IMailDataProvider
{
    /// <summary>What is inside has been loaded.</summary>
    bool HasBeenRetrieved(long reportId);
    Shr.ReportSummary GetSummaryType(long id);
    bool GetHeaderInfo(long reportId, out ReportHeaderInfo headerInfo);
    bool IsPositiveReport(long reportId);
    bool IsAttackReport(long reportId);
    bool IsRally(long reportId);

    WmEntityType GetLocationType(long reportId);
    /// <summary>True for a fight at a place that an alliance guards: one of its buildings, or the throne.</summary>
    bool IsAtGuardedPlace(long reportId);
    /// <summary>True if nobody guarded the place, so that there was no fight.</summary>
    bool WasUnguarded(long reportId);
    bool GetReportMapPosition(long reportId, out int x, out int y);
    bool GetParticipantMapPosition(long reportId, bool attacker, out int x, out int y);

    int GetResourceTypeCount(long reportId);
    int GetResourceAmount(long reportId, int index);
    UiResourceType GetResourceType(long reportId, int index);
    /// <summary>True if spies have only estimated the amounts.</summary>
    bool AreResourcesEstimated(long reportId);
    /// <summary>What the marchers left behind; -1 for none.</summary>
    long GetResourceAmountLeft(long reportId, int index);
    int GetFarmingGroundLevel(long reportId);
    bool GetShrineInformation(long reportId, out ReportShrine shrine);

    bool GetContinuousEventData(long reportId, ref ReportContinuousEventData data);
    bool GetScheduledEventData(long reportId, ref ReportScheduledEventData data);
    AllianceBuildingType GetAllianceBuildingType(long reportId);
    int GetAllianceBuildingLevel(long reportId);
    AllianceBuildingInfo? GetAllianceBuildingInfo(long reportId);
}
