/*
 * Chooses the wide picture that fits a report's type and outcome. UpdateContent asks
 * GetReportHeader for the header once the report has been retrieved, and SetImage then shows or
 * hides the frame and passes the asset's location to the image. GetReportHeader works only with
 * the provider and id it is given, so it can also be called without a view.
 */
using Tarvenor.Core;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Widgets.Pictures;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// <summary>The wide picture at the top of a report. Reports about events have none.</summary>
public sealed class UiReportOverviewImage : UiReportView
{
    /// <summary>The frame around the picture and the headline.</summary>
    [Authored] public SceneObject m_frame;
    [Authored] public UiAsyncImage m_target;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // A report that has not been retrieved yet counts as None, which keeps the frame hidden
        // until an update finds its data.
        SetImage(ReportData.HasBeenRetrieved(ReportId) ? GetReportHeader(ReportData, ReportId) : UiReportHeader.None);
    }

    public void SetImage(UiReportHeader header)
    {
        // The frame also holds the headline, so None hides more than the picture.
        m_frame.SetActive(header != UiReportHeader.None);
        if (GameAssetDatabaseManager.GetReportHeaderAsset(header) is { } asset) m_target.SetImage(asset.AssetLocation);
    }

    public static UiReportHeader GetReportHeader(IReportDataProvider reports, long id)
    {
        bool isPositive = reports.IsPositiveReport(id);
        // The first arm for BattleReport takes the defeats, so the second sees only victories. If
        // the siege was won, it gives BattleWonSiege. If the siege was skipped, or there are no
        // phase results, it gives BattleWonField.
        return reports.GetType(id) switch
        {
            UiMailType.FarmingReport => UiReportHeader.Farming,
            UiMailType.BattleReport when !isPositive => UiReportHeader.BattleLost,
            UiMailType.BattleReport => reports.GetBattlePhaseResult(id, out var siege, out _) && siege == BattlePhaseResult.Won
                ? UiReportHeader.BattleWonSiege
                : UiReportHeader.BattleWonField,
            UiMailType.MonsterReport => isPositive ? UiReportHeader.MonsterAttackerWon : UiReportHeader.MonsterAttackerLost,
            UiMailType.MonsterFirstKillReport => UiReportHeader.MonsterAttackerWon,
            UiMailType.SpyReport => isPositive ? UiReportHeader.SpySuccess : UiReportHeader.SpyFailed,
            UiMailType.DetectedSpyReport => UiReportHeader.SpyDetected,
            UiMailType.RallyCancelReport => UiReportHeader.RallyCancelled,
            UiMailType.TradeReport => UiReportHeader.Trade,
            UiMailType.RewardReport => UiReportHeader.Reward,
            UiMailType.GuardiansEscapedReport => UiReportHeader.GuardianEscaped,
            UiMailType.GuardiansCapturedReport => UiReportHeader.GuardianCaptured,
            UiMailType.GuardiansRescuedReport => UiReportHeader.GuardianRescued,
            UiMailType.GuardiansSacrificedReport => UiReportHeader.GuardianSacrificed,
            UiMailType.GuardiansReleasedReport => UiReportHeader.GuardianReleased,
            UiMailType.AllianceBuildingReport => OfAllianceBuilding(reports.GetSummaryType(id)),
            _ => UiReportHeader.None,
        };
    }

    /// <summary>
    /// An invaded building borrows the picture of a lost battle. Summaries that no arm names count
    /// as constructed, so a new kind of outcome shows that picture until it gets an arm of its own.
    /// </summary>
    static UiReportHeader OfAllianceBuilding(Shr.ReportSummary summary) => summary switch
    {
        ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_RESOURCE_GROUND or ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_CITADEL =>
            UiReportHeader.AllianceBuildingDemolished,
        ReportSummary_ALLIANCE_BUILDING_INVADED => UiReportHeader.BattleLost,
        _ when summary.IsAbDestroyedReport() || summary.Is2ndPartyAllianceBuildingDestroyedReport() => UiReportHeader.AllianceBuildingDestroyed,
        _ => UiReportHeader.AllianceBuildingConstructed,
    };
}
