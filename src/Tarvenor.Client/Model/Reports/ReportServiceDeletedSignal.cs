namespace Tarvenor.Model.Reports;

/// <summary>The server has deleted a report.</summary>
public sealed class ReportServiceDeletedSignal : Signal<Resp.ReportId>;
