using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>The two sides of a report, the reader's on the left.</summary>
public sealed class UiReportParties : UiReportView
{
    [Authored] public UiReportPartyInfo m_left, m_right;

    protected override void OnReportIdChanged()
    {
        base.OnReportIdChanged();
        var role = ReportData.GetRescuer(ReportId).id > 0 ? ReportParticipantRole.GuardianRescuer : ReportParticipantRole.Invalid;
        m_left.Initialize(ReportId, role);
        m_right.Initialize(ReportId, role);
    }
}
