namespace Tarvenor.Model.Reports;

/// <summary>One page of the list of reports has arrived.</summary>
public sealed class ReportServiceListResponseSignal : Signal<Resp.ReportHeaderList>;
