namespace Tarvenor.Model.Reports;

/// <summary>The list of reports changed.</summary>
public sealed class ReportModelUpdateSignal : Signal;
