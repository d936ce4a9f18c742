using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Reports;

// STAND-IN(reports): the service drops all answers and pushes but those about incoming marches, and its requests are missing.
/// Hears of reports, and of marches that come here.
public sealed class ReportService : TvService, IReportService
{
    static readonly Type[] s_associatedResponses =
        [typeof(Resp.Report), typeof(Resp.ReportCount), typeof(Resp.ReportHeaderList), typeof(Resp.ReportId), typeof(Shr.IncomingReport)];

    [Inject] public ReportServiceIncomingReportSignal IncomingReportSignal { get; set; }

    public override string ServiceName => "reports";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Shr.IncomingReport report) IncomingReportSignal.Dispatch(report, action);
        else ResolvePromise();
    }
}
