namespace Tarvenor.Model.Reports;

/// <summary>The player's reports.</summary>
public sealed class ReportModel
    : AbstractMessageModelBase<Resp.Report, ReportModelUpdateSignal, ReportsModelUnreadIncreasedSignal, Resp.ReportHeader>
{
    protected override Resp.Report CreateMessage(Resp.ReportHeader header) => new() { header = header };
    protected override void SetHeader(Resp.Report message, Resp.ReportHeader header) => message.header = header;
    protected override long GetMessageId(Resp.Report message) => GetHeaderId(message.header ?? new());
    protected override long GetHeaderId(Resp.ReportHeader header) => header.id;
}
