namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>The troops of both sides side by side, and the effects of the elements.</summary>
public sealed class UiReportPartiesDetails : UiReportView
{
    [Authored] public UiReportPartiesTroopDetails m_troopDetails;
    [Authored] public UiReportPartiesElementalList m_elementals;

    protected override void OnReportIdChanged()
    {
        base.OnReportIdChanged();
        m_troopDetails.ReportId = m_elementals.ReportId = ReportId;
    }
}
