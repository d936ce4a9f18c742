/*
 * Answers requests for a single report on top of the shared inbox service. Both methods first get
 * the row through `Box.Own`, with the player and the requested id.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Inboxes;

namespace Tarvenor.Server.Services.Reports;

/// <summary>Handles requests to list, read and delete reports.</summary>
[GameService("reports")]
sealed class ReportService(ReportBook reports) : InboxService<ReportRow>(reports)
{
    [Method("read")]
    Answer Read(long player, Req.ReportId request, PushQueue push)
    {
        var row = Box.Own(player, request.id);
        Box.Open(row, push);
        // Built after `Box.Open`, so the header takes the read flag that the row has by then.
        return new Resp.Report { header = ReportBook.HeaderOf(row), report = WireMessage.Read<Shr.Report>(row.Body) };
    }

    [Method("delete")]
    Answer Delete(long player, Req.ReportId request, PushQueue push)
    {
        Box.Remove(player, [Box.Own(player, request.id)], push);
        return new Resp.ReportId { id = request.id };
    }
}
