namespace Tarvenor.Model.Reports;

// STAND-IN(reports): the service drops its answers and pushes, and most of its requests are missing.
/// Hears of reports, and of marches that come here.
public sealed class ReportService() : ComingService(
    "reports", typeof(Resp.Report), typeof(Resp.ReportCount), typeof(Resp.ReportHeaderList), typeof(Resp.ReportId), typeof(Shr.IncomingReport)), IReportService;
