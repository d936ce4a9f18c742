namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>Explains the consequences of an alliance building that was demolished by its owners.</summary>
public sealed class UiReportAllianceBuildingsDemolish : UiReportView
{
    [Authored] public SceneObject m_citadelReport, m_resourceGroundReport;

    protected override void OnReportIdChanged()
    {
        base.OnReportIdChanged();
        bool isCitadel = ReportData.GetAllianceBuildingType(ReportId) == AllianceBuildingType.Citadel;
        m_citadelReport.SetActive(isCitadel);
        m_resourceGroundReport.SetActive(!isCitadel);
    }
}
