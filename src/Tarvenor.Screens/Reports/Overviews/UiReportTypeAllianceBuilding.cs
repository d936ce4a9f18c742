/*
 * Sets the headline of an alliance building report from its summary and the type of the building.
 * UpdateContent lets the base class go first, and then fills the text for the key from
 * GetHeadlineKey with the building's name.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// <summary>The headline of reports about alliance buildings.</summary>
public sealed class UiReportTypeAllianceBuilding : UiReportOverview
{
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var type = ReportData.GetAllianceBuildingType(ReportId);
        // A null key does not match the pattern, so the headline keeps its value. The building
        // type decides the wording, not the summary: a citadel gives overview_demolish_citadel for
        // either of the two demolished summaries.
        if (GetHeadlineKey(ReportData.GetSummaryType(ReportId), isCitadel: type == AllianceBuildingType.Citadel) is { } key)
            m_headline.Value = ReportTexts.Fill(key, UiTextTools.GetAllianceBuildingName(type));
    }

    /// <summary>Returns null for outcomes that are described elsewhere.</summary>
    public static string? GetHeadlineKey(Shr.ReportSummary summary, bool isCitadel) => summary switch
    {
        ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_RESOURCE_GROUND or ReportSummary_ALLIANCE_BUILDING_DEMOLISHED_CITADEL =>
            isCitadel ? "overview_demolish_citadel" : "overview_demolish_resource",
        ReportSummary_ALLIANCE_BUILDING_CONSTRUCTED => "overview_alliance_building_constructed",
        ReportSummary_ALLIANCE_BUILDING_INVADED => "overview_alliance_building_invaded",
        _ when summary.IsAbDestroyedReport() || summary.Is2ndPartyAllianceBuildingDestroyedReport() =>
            isCitadel ? "overview_destroyed_citadel" : "overview_destroyed_resource",
        _ => null,
    };
}
