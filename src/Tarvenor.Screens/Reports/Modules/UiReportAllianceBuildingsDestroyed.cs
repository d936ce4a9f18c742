/*
 * Picks the explanation from the summary type and the building type each time the report id
 * changes, and shows the heading for losses only if the report has some.
 */
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>Explains the consequences of an alliance building that was destroyed by enemies.</summary>
public sealed class UiReportAllianceBuildingsDestroyed : UiReportView
{
    [Authored] public Text m_infoText;
    /// <summary>The heading of the list of lost troops.</summary>
    [Authored] public SceneObject m_lossesText;

    protected override void OnReportIdChanged()
    {
        base.OnReportIdChanged();
        m_lossesText.SetActive(ReportData.HasLosses(ReportId));
        bool isCitadel = ReportData.GetAllianceBuildingType(ReportId) == AllianceBuildingType.Citadel;
        m_infoText.Value = ReportTexts.Get(GetInfoKey(ReportData.GetSummaryType(ReportId), isCitadel));
    }

    /// <summary>
    /// The summary picks the pair of texts and isCitadel the one within it. A citadel gives
    /// "territory_citadel_lost" in the two invader summaries and "destroyed_citadel" in all others.
    /// Every building that is not a citadel counts as a resource ground.
    /// </summary>
    public static string GetInfoKey(Shr.ReportSummary summary, bool isCitadel) =>
        summary is ReportSummary_ALLIANCE_BUILDING_DESTROYED_CITADEL_FOR_INVADER or ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND_FOR_INVADER
            ? isCitadel ? "territory_citadel_lost" : "territory_resource_lost"
            : isCitadel ? "destroyed_citadel" : "destroyed_resource";
}
