namespace Tarvenor.Ui.Data.Reports.Records;

/// Gives subclasses their part of the report with its type.
public abstract class ReportDataT<T> : ReportData where T : class
{
    protected T Data => (T)SubReport;
}
