/*
 * Serves battle and farming reports from memory, starting with one sample of each. Received holds
 * the reports and tells CountChangedSignal the unread and read numbers after each marking or
 * deletion. An order for one report checks that it exists and dispatches it, or its ID, to the
 * listeners; orders for several change the list and send only the counts. Signals are injected
 * after the constructor has run and must be there before the first order.
 */
using Tarvenor.Frame.Services;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Model.Reports;

/// <summary>Offline double of the report service. It holds the reports itself.</summary>
public sealed class FakeReportService : FakeService, IReportService
{
    static readonly Type[] s_associatedResponses = [typeof(Resp.Report), typeof(Resp.ReportCount), typeof(Resp.ReportHeaderList), typeof(Resp.ReportId)];

    /// <summary>
    /// CountChangedSignal is read when a count is reported and not here, where it is still null.
    /// The samples stand newest first, as OfflineMessages expects: report 4 was sent 10,000 seconds
    /// after report 3.
    /// </summary>
    public FakeReportService() => Received = new(
        report => report.header!.id, report => report.header!.read, report => report.header!.read = true,
        (unread, read) => CountChangedSignal!.Dispatch(unread, read))
    {
        Farming(4),
        Battle(3),
    };

    [Inject] public ReportServiceListResponseSignal ListSignal { get; set; }
    [Inject] public ReportServiceResponseSignal ResponseSignal { get; set; }
    [Inject] public ReportServiceCountChangedSignal CountChangedSignal { get; set; }
    [Inject] public ReportServiceDeletedSignal DeletedSignal { get; set; }

    public OfflineMessages<Resp.Report> Received { get; }

    public override string ServiceName => "reports";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Report> Read(long reportId)
    {
        // Checked first, so that an unknown ID neither marks anything nor sends counts.
        if (Received.Find(reportId) is not { } report) return Refuse<Resp.Report>(reportId, "read");
        // Has to come before the dispatch: listeners then see the report as read, and the counts
        // are already up to date.
        Received.MarkRead(id => id == reportId);
        ResponseSignal.Dispatch(report);
        return Answer(report);
    }

    public Promise<Resp.Report> Read(List<long> reportIds)
    {
        // IDs that are not held are passed over without a refusal. The counts are sent even if
        // nothing changed.
        Received.MarkRead(reportIds.Contains);
        return Answer(new Resp.Report());
    }

    public Promise<Resp.Report> ReadAllExcept(List<long> reportIds)
    {
        // The condition is reversed, so no exceptions means that all reports become read.
        Received.MarkRead(id => !reportIds.Contains(id));
        return Answer(new Resp.Report());
    }

    public Promise<Resp.ReportId> Delete(long reportId)
    {
        if (Received.Find(reportId) == null) return Refuse<Resp.ReportId>(reportId, "delete");
        var answer = new Resp.ReportId { id = reportId };
        // Goes out while Received still holds the report, so a listener can look it up by the ID.
        // Removing it first would take that away.
        DeletedSignal.Dispatch(answer);
        Received.Delete(id => id == reportId);
        return Answer(answer);
    }

    public Promise Delete(List<long> reportIds) => DeleteWhere(reportIds.Contains);
    public Promise DeleteAll() => DeleteWhere(_ => true);
    /// <summary>
    /// Keeps only the listed reports; an empty list removes them all.
    /// </summary>
    public Promise DeleteAllExcept(List<long> reportIds) => DeleteWhere(id => !reportIds.Contains(id));
    /// <summary>
    /// Counts read and unread reports together, which gives 2 for the untouched samples. Unlike
    /// marking and deleting, it sends no signal.
    /// </summary>
    public Promise<Resp.ReportCount> Count() => Answer(new Resp.ReportCount { count = Received.Count });

    /// <summary>Answers with all reports, whatever the range.</summary>
    public Promise<Resp.ReportHeaderList> List(int start, int count)
    {
        // Only the headers go out, so a listener that wants the body has to ask for the report
        // with Read. The header objects are shared with the stored reports.
        var list = new Resp.ReportHeaderList { headers = [.. Received.Select(report => report.header!)] };
        ListSignal.Dispatch(list);
        return Answer(list);
    }

    /// <summary>
    /// DeletedSignal is left out here, since it carries a single ID.
    /// </summary>
    Promise DeleteWhere(Predicate<long> isMeant)
    {
        Received.Delete(isMeant);
        return AnswerEmpty();
    }

    /// <summary>
    /// Leaves the returned promise pending; only ShowException tells of the failure.
    /// </summary>
    Promise<T> Refuse<T>(long id, string method)
    {
        ShowException($"Report ID {id} does not exist", method);
        return new();
    }

    /// <summary>
    /// The type stands in the header as well as in the body, because List hands out headers alone.
    /// A change of type has to be made in both places, together with the part that holds the
    /// details.
    /// </summary>
    static Resp.Report Battle(long id) => new()
    {
        header = new()
        {
            id = id,
            sent = 1_767_500_000,
            sender = new() { id = 8, name = "Hatmehit" },
            recipients = ["Neferu"],
            summary = ReportSummary_SUCCESS_ATTACKING_CITY_BY_DOMINANCE,
            reportType = Shr.ReportType.ReportType_BATTLE_REPORT,
        },
        report = new()
        {
            reportType = Shr.ReportType.ReportType_BATTLE_REPORT,
            battleReport = new()
            {
                enemy = new() { id = 8, name = "Hatmehit" },
                attacker = new() { gloryPoints = 42, victoryPoints = 1337 },
                loot = [new() { resourceName = "ResourceName_BRICK", amount = 100 }],
            },
        },
    };

    /// <summary>
    /// Follows the same pattern as Battle, with farmingReport filled in place of battleReport.
    /// </summary>
    static Resp.Report Farming(long id) => new()
    {
        header = new()
        {
            id = id,
            sent = 1_767_510_000,
            sender = new() { id = 1, name = "System" },
            recipients = ["Neferu"],
            summary = ReportSummary_FARMING_ENDED_LOOT_CAPACITY_REACHED,
            reportType = Shr.ReportType.ReportType_FARMING_REPORT,
        },
        report = new()
        {
            reportType = Shr.ReportType.ReportType_FARMING_REPORT,
            farmingReport = new() { item = [new() { resourceName = "ResourceName_FOOD", amount = 300 }] },
        },
    };
}
