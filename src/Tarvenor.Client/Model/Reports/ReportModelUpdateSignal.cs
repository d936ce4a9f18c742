namespace Tarvenor.Model.Reports;

/// The list of reports changed.
public sealed class ReportModelUpdateSignal : Signal;
