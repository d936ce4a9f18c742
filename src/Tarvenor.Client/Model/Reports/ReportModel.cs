namespace Tarvenor.Model.Reports;

// STAND-IN(reports): the model holds only the counts from the login, and no reports.
/// The reports of the player.
public sealed class ReportModel : AbstractMessageModelBase<Resp.Report, ReportModelUpdateSignal, ReportModelUnreadIncreasedSignal>;
