using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Reports;

/// Shows texts that every message of the mailbox has.
public abstract class UiReportMailValues : UiReportView
{
    [Authored] public UiMailValue[] m_mailValues = [];

    protected void UpdateMailValues()
    {
        foreach (var value in m_mailValues) value.SetMessageId(ReportId, Type);
    }

    protected override void OnReportIdChanged()
    {
        UpdateMailValues();
        base.OnReportIdChanged();
    }
}
