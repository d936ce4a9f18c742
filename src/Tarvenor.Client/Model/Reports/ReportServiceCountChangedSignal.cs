namespace Tarvenor.Model.Reports;

/// <summary>How many reports are unread, and how many are read.</summary>
public sealed class ReportServiceCountChangedSignal : Signal<int, long>;
