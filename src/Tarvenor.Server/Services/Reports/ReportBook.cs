/*
 * Stores each report as two encoded messages, a header and a body, in a row of the inherited
 * inbox. `Add` completes a draft with what only the server knows, then encodes and files it. On
 * the way out, `HeaderOf` decodes both messages and derives extra list fields from the body, so
 * these are computed at reading time.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Inboxes;

namespace Tarvenor.Server.Services.Reports;

/// <summary>The reports of all players.</summary>
sealed class ReportBook(World world, PlayerBook players) : InboxBook<ReportRow>(world), IPlayerPart
{
    /// <summary>Stores a report from `ReportDraft` and notifies the player. Ignored for bots.</summary>
    public void Add(long player, Resp.Report report, PushQueue push)
    {
        // Also a precondition for the next steps: a player who has a row must have a city, too.
        if (World.Table<PlayerRow>().Get(player) is not { } reader) return;
        var (header, body) = (report.header!, report.report!);
        (header.id, header.sent, header.read, header.recipients) = (World.NextId(), World.Now, false, [reader.Name]);
        (body.recipient, body.recipientCity) = (players.Info(player), World.Table<CityRow>().Get(player)!.Tile.ToMessage());
        // Encoding comes last, because later changes to the messages would not reach the row.
        File(player, header.id, new() { Header = header.ToBytes(), Body = body.ToBytes() }, push);
    }

    /// <summary>
    /// The cast needs the `Resp.ReportCount` that `Count` creates.
    /// </summary>
    public void Tell(long player, Resp.DynamicStartupData state) => state.reportCount = (Resp.ReportCount)CountOf(player);

    public override WireMessage Page(int offset, IEnumerable<ReportRow> rows) =>
        new Resp.ReportHeaderList { offset = offset, headers = [.. rows.Select(HeaderOf)] };

    protected override WireMessage Count(int all, int unread) => new Resp.ReportCount { count = all, countUnread = unread, countRead = all - unread };
    protected override WireMessage IdOf(long id) => new Resp.ReportId { id = id };

    /// <summary>Adds what lists show of the contents.</summary>
    public static Resp.ReportHeader HeaderOf(ReportRow row)
    {
        var (header, body) = (WireMessage.Read<Resp.ReportHeader>(row.Header), WireMessage.Read<Shr.Report>(row.Body));
        // The encoded header still says unread from `Add`, so the row's flag replaces it.
        header.read = row.IsRead;
        var (data, hunt) = (header.summaryData ??= new(), body.monsterBattleReport);
        // Only the part that matches the report's type is present; the others give an empty
        // string, false or 0. Gathered amounts of 300 and 200 show as 500.
        data.guardianMaterial = hunt?.lootItem.Find(gift => gift.type.StartsWith("MONSTERMATERIAL_", StringComparison.Ordinal))?.type ?? "";
        data.shrineSpawned = hunt?.shrineSpawned ?? false;
        data.gathered = body.farmingReport?.item.Sum(item => item.amount) ?? 0;
        return header;
    }
}
