namespace Tarvenor.Model.Reports;

/// How many reports are unread, and how many are read.
public sealed class ReportServiceCountChangedSignal : Signal<int, long>;
