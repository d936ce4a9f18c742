namespace Tarvenor.Model.Reports;

/// Hears of reports, and of marches that come here.
public sealed class ReportService() : ComingService(
    "reports", typeof(Resp.Report), typeof(Resp.ReportCount), typeof(Resp.ReportHeaderList), typeof(Resp.ReportId), typeof(Shr.IncomingReport)), IReportService;
