using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// <summary>The headline of reports about spies, the player's own or those of others.</summary>
public sealed class UiReportTypeSpy : UiReportOverview
{
    /// <summary>Shows whether the spies were detected.</summary>
    [Authored] public Text m_spyStatus;
    /// <summary>How exact the numbers in the report are. Its line is there only if they are estimates.</summary>
    [Authored] public Text m_accuracy;
    [Authored] public UiStyleSwitcher m_style;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isForeign = Type == UiMailType.DetectedSpyReport, isSuccessful = ReportData.GetSpyWasSuccessful(ReportId);
        m_style.Disabled = !isSuccessful;
        m_headline.Value = ReportTexts.Get(isForeign ? "INFILTRATION_DETECTED" : isSuccessful ? "INFILTRATION_SUCCESSFUL" : "INFILTRATION_FAILED");
        m_spyStatus.SceneObject.SetActive(isForeign || !ReportData.GetSpyWasDetected(ReportId));
        m_spyStatus.Value = ReportTexts.Get(isForeign ? "enemyspydetected" : "spynotdetected");
        m_accuracy.Transform.Parent!.SceneObject.SetActive(IsEstimated(ReportTroopType.SpiedTroops));
        m_accuracy.Value = UiTextTools.FormatPercent(ReportData.GetAccuracy(ReportId, ReportTroopType.SpiedTroops));
    }
}
