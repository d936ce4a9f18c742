namespace Tarvenor.Model.Reports;

/// <summary>There are more unread reports than before.</summary>
public sealed class ReportsModelUnreadIncreasedSignal : Signal;
