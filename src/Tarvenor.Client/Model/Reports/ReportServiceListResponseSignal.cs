namespace Tarvenor.Model.Reports;

/// One page of the list of reports has arrived.
public sealed class ReportServiceListResponseSignal : Signal<Resp.ReportHeaderList>;
