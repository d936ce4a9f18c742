using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>Base class for views with the texts that every message in the mailbox has.</summary>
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
