namespace Tarvenor.Model.Reports;

/// The reports of the player.
public sealed class ReportModel : AbstractMessageModelBase<Resp.Report, ReportModelUpdateSignal, ReportModelUnreadIncreasedSignal>;
