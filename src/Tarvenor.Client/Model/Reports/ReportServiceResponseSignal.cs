namespace Tarvenor.Model.Reports;

/// <summary>The content of a report has arrived.</summary>
public sealed class ReportServiceResponseSignal : Signal<Resp.Report>;
