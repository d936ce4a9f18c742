namespace Tarvenor.Model.Reports;

/// Reads and deletes reports.
public interface IReportService;
