namespace Tarvenor.Model.Reports;

/// The server has deleted a report.
public sealed class ReportServiceDeletedSignal : Signal<Resp.ReportId>;
