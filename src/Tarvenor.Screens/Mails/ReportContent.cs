using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Mails;

/// The content of an opened report. An `IReportContentBuilder` adds it to the report dialog.
public abstract class ReportContent : UiServerDrivenView
{
    /// The report to show. It may be known only by its header at first.
    public abstract long ReportId { get; set; }
}
