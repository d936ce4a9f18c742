namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>Gives subclasses their part of the report with its type.</summary>
public abstract class ReportDataT<T> : ReportData where T : class
{
    protected T Data => (T)SubReport;
}
