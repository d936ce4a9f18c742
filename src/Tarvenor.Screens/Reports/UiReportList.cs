using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>A list in an opened report. Subclasses fill it in `UpdateContent`, after calling the base.</summary>
public abstract class UiReportList : UiList
{
    long m_reportId;

    public long ReportId
    {
        get => m_reportId;
        set
        {
            if (value == m_reportId) return;
            m_reportId = value;
            if (!IsValidReportId) return;
            if (!ReportData.HasBeenRetrieved(value)) UpdateEventType(UiLogicEventType.ReportData);
            OnReportIdChanged();
        }
    }

    public bool IsValidReportId => m_reportId > 0;

    protected static IReportDataProvider ReportData => Data.ReportDataProvider;

    public override void NotifyDirty(bool delayedUpdate = true)
    {
        if (IsValidReportId) base.NotifyDirty(delayedUpdate);
    }

    /// <summary>Stops listening once the report is loaded, because reports do not change.</summary>
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (ReportData.HasBeenRetrieved(m_reportId)) UpdateEventType(UiLogicEventType.None);
    }

    protected virtual void OnReportIdChanged() => NotifyDirty();
}
