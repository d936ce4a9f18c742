namespace Tarvenor.Model.Reports;

/// There are more unread reports than before.
public sealed class ReportsModelUnreadIncreasedSignal : Signal;
