using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Reports;

/// Lets players list, read and delete their reports.
[GameService("reports")]
sealed class ReportService(World world, ReportBook reports)
{
    const int MOST_ROWS = 100;

    [Method("list")]
    Answer List(long player, Req.ReportRange request)
    {
        if (request.offset < 0) throw Refusal.LimitReached();
        var page = reports.Of(player).Skip(request.offset).Take(Math.Min(request.limit, MOST_ROWS));
        return new Resp.ReportHeaderList { offset = request.offset, headers = [.. page.Select(ReportBook.HeaderOf)] };
    }

    [Method("read")]
    Answer Read(long player, Req.ReportId request, PushQueue push)
    {
        var row = reports.Own(player, request.id);
        if (!row.IsRead)
        {
            world.Table<ReportRow>().Edit(row).IsRead = true;
            reports.PushCount(player, push);
        }
        return new Resp.Report { header = ReportBook.HeaderOf(row), report = WireMessage.Read<Shr.Report>(row.Body) };
    }

    [Method("count")]
    Answer Count(long player) => reports.Count(player);

    [Method("mark_read_by_ids")]
    Answer MarkRead(long player, Req.MessageIds request, PushQueue push)
    {
        reports.MarkRead(player, request.ids.ToHashSet().Contains, push);
        return Answer.Ack;
    }

    [Method("mark_all_read_except_by_ids")]
    Answer MarkAllReadExcept(long player, Req.MessageIds request, PushQueue push)
    {
        var spared = request.ids.ToHashSet();
        reports.MarkRead(player, id => !spared.Contains(id), push);
        return Answer.Ack;
    }

    [Method("delete")]
    Answer Delete(long player, Req.ReportId request, PushQueue push)
    {
        reports.Remove(player, [reports.Own(player, request.id)], push);
        return new Resp.ReportId { id = request.id };
    }

    /// Ids of reports that are gone already are skipped.
    [Method("delete_by_ids")]
    Answer DeleteMany(long player, Req.MessageIds request, PushQueue push) => DeleteWhere(player, request.ids.ToHashSet().Contains, push);

    [Method("delete_all")]
    Answer DeleteAll(long player, PushQueue push) => DeleteWhere(player, _ => true, push);

    [Method("delete_all_except")]
    Answer DeleteAllExcept(long player, Req.MessageIds request, PushQueue push)
    {
        var spared = request.ids.ToHashSet();
        return DeleteWhere(player, id => !spared.Contains(id), push);
    }

    Answer DeleteWhere(long player, Predicate<long> isMeant, PushQueue push)
    {
        reports.Remove(player, [.. reports.Of(player).Where(row => isMeant(ReportBook.Id(row)))], push);
        return Answer.Ack;
    }
}
