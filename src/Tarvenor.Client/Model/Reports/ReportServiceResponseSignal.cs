namespace Tarvenor.Model.Reports;

/// The content of a report has arrived.
public sealed class ReportServiceResponseSignal : Signal<Resp.Report>;
