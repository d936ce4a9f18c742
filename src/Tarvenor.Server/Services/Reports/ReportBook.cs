using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;

namespace Tarvenor.Server.Services.Reports;

/// The reports of all players. Each player sees only his own, the newest first.
sealed class ReportBook(World world) : IPlayerPart
{
    /// When a player has this many, the oldest read one makes room for a new one; if none was read, the oldest.
    public const int MOST = 500;

    /// Files what `ReportDraft` has composed and tells the player. Reports to bots are dropped.
    public void Add(long player, Resp.Report report, PushQueue push)
    {
        if (world.Table<PlayerRow>().Get(player) is not { } reader) return;
        if (Of(player) is { Count: >= MOST } all) Remove(player, [all.LastOrDefault(row => row.IsRead) ?? all[^1]], push);
        var header = report.header!;
        (header.id, header.sent, header.read, header.recipients) = (world.NextId(), world.Now, false, [reader.Name]);
        world.Table<ReportRow>().Add(player, header.id, new() { Header = header.ToBytes(), Body = report.report!.ToBytes() });
        PushCount(player, push);
    }

    /// The newest first.
    public List<ReportRow> Of(long player) => [.. world.Table<ReportRow>().Of(player).Reverse()];

    /// Refuses an unknown id and the id of another player's report.
    public ReportRow Own(long player, long id) => world.Table<ReportRow>().Get(player, id) ?? throw Refusal.UnknownId();

    /// Marks the reports as read. Clients learn their new headers by their places in the list.
    public void MarkRead(long player, Predicate<long> isMeant, PushQueue push)
    {
        Resp.ReportHeaderList? page = null;
        var pages = new List<Resp.ReportHeaderList>();
        foreach (var (index, row) in Of(player).Index())
        {
            if (row.IsRead || !isMeant(Id(row)))
            {
                page = null;
                continue;
            }
            world.Table<ReportRow>().Edit(row).IsRead = true;
            if (page == null) pages.Add(page = new() { offset = index });
            page.headers.Add(HeaderOf(row));
        }
        if (pages.Count == 0) return;
        foreach (var changed in pages) push.Save(player, changed);
        PushCount(player, push);
    }

    public void Remove(long player, IEnumerable<ReportRow> rows, PushQueue push)
    {
        foreach (var row in rows) world.Table<ReportRow>().Remove(row);
        PushCount(player, push);
    }

    public void PushCount(long player, PushQueue push) => push.Save(player, Count(player));

    public Resp.ReportCount Count(long player)
    {
        var all = world.Table<ReportRow>().Of(player);
        int read = all.Count(row => row.IsRead);
        return new() { count = all.Count, countUnread = all.Count - read, countRead = read };
    }

    public void Tell(long player, Resp.DynamicStartupData state) => state.reportCount = Count(player);

    public static long Id(ReportRow row) => long.Parse(row.Key);

    public static Resp.ReportHeader HeaderOf(ReportRow row)
    {
        var header = WireMessage.Read<Resp.ReportHeader>(row.Header);
        header.read = row.IsRead;
        return header;
    }
}
