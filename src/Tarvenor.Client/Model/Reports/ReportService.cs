using Tarvenor.Frame.Services;
using Tarvenor.Model.Mails;
using Tarvenor.Net;

namespace Tarvenor.Model.Reports;

/// <summary>Sends the requests about reports, and passes on what the server says about them and about marches that come here.</summary>
public sealed class ReportService : TvService, IReportService
{
    static readonly Type[] s_associatedResponses =
        [typeof(Resp.Report), typeof(Resp.ReportCount), typeof(Resp.ReportHeaderList), typeof(Resp.ReportId), typeof(Shr.IncomingReport)];

    readonly Req.ReportId m_reportId = new();
    readonly Req.ReportRange m_range = new();
    readonly MessageIdsRequest m_ids = new();

    public ReportService() => AllowedConcurrentMethods =
        ["list", "delete", "delete_all", "delete_by_ids", "mark_read_by_ids", "delete_all_except", "mark_all_read_except_by_ids"];

    [Inject] public ReportServiceResponseSignal ResponseSignal { get; set; }
    [Inject] public ReportServiceListResponseSignal ListSignal { get; set; }
    [Inject] public ReportServiceDeletedSignal DeletedSignal { get; set; }
    [Inject] public ReportServiceCountChangedSignal CountChangedSignal { get; set; }
    [Inject] public ReportServiceIncomingReportSignal IncomingReportSignal { get; set; }

    public override string ServiceName => "reports";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Report> Read(long reportId) => Ask<Resp.Report>("read", With(reportId));
    public Promise<Resp.Report> Read(List<long> reportIds) => SendRequest<Resp.Report>("mark_read_by_ids", m_ids.With(reportIds));
    public Promise<Resp.Report> ReadAllExcept(List<long> reportIds) => SendRequest<Resp.Report>("mark_all_read_except_by_ids", m_ids.With(reportIds));
    public Promise<Resp.ReportId> Delete(long reportId) => SendRequest<Resp.ReportId>("delete", With(reportId));
    public Promise Delete(List<long> reportIds) => SendRequest("delete_by_ids", m_ids.With(reportIds));
    public Promise DeleteAll() => SendRequest("delete_all");
    public Promise DeleteAllExcept(List<long> reportIds) => SendRequest("delete_all_except", m_ids.With(reportIds));
    public Promise<Resp.ReportCount> Count() => Ask<Resp.ReportCount>("count");

    public Promise<Resp.ReportHeaderList> List(int start, int count)
    {
        m_range.offset = start;
        m_range.limit = count;
        return Ask<Resp.ReportHeaderList>("list", m_range);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        switch (response)
        {
            case Resp.Report report:
                ResponseSignal.Dispatch(report);
                ResolvePromise(report);
                break;
            case Shr.IncomingReport incoming:
                IncomingReportSignal.Dispatch(incoming, action);
                break;
            case Resp.ReportHeaderList list:
                ListSignal.Dispatch(list);
                ResolvePromise(list);
                break;
            case Resp.ReportId id:
                DeletedSignal.Dispatch(id);
                ResolvePromise(id);
                break;
            case Resp.ReportCount count:
                CountChangedSignal.Dispatch(count.countUnread, count.countRead);
                ResolvePromise(count);
                break;
            default:
                ResolvePromise();
                break;
        }
    }

    Req.ReportId With(long reportId)
    {
        m_reportId.id = reportId;
        return m_reportId;
    }
}
