/*
 * Answers a player's requests to list, count, mark and delete messages of one kind. InboxBook does
 * the work on the rows and pushes changed headers and counts, so the marking and deleting methods
 * return only an acknowledgement. The requests with exceptions pass an inverted test of the ids to
 * the same code as the others.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Inboxes;

/// <summary>Base class for the requests of mailboxes. Reports have message types of their own, with the same encoding as those for mails.</summary>
abstract class InboxService<TRow>(InboxBook<TRow> box) where TRow : InboxRow, new()
{
    const int MOST_ROWS = 100;

    protected InboxBook<TRow> Box => box;

    [Method("list")]
    public Answer List(long player, Req.MessageRange request)
    {
        if (request.offset < 0) throw Refusal.LimitReached();
        // An offset past the end gives an empty page. With 250 messages, offset 200 and limit 500
        // return the 50 oldest.
        return box.Page(request.offset, box.Of(player).Skip(request.offset).Take(Math.Min(request.limit, MOST_ROWS)));
    }

    [Method("count")]
    public Answer Count(long player) => box.CountOf(player);

    [Method("mark_read_by_ids")]
    public Answer MarkRead(long player, Req.MessageIds request, PushQueue push)
    {
        box.MarkRead(player, request.ids.ToHashSet().Contains, push);
        return Answer.Ack;
    }

    [Method("mark_all_read_except_by_ids")]
    public Answer MarkAllReadExcept(long player, Req.MessageIds request, PushQueue push)
    {
        var spared = request.ids.ToHashSet();
        box.MarkRead(player, id => !spared.Contains(id), push);
        return Answer.Ack;
    }

    /// <summary>Ignores ids of messages that no longer exist.</summary>
    [Method("delete_by_ids")]
    public Answer DeleteMany(long player, Req.MessageIds request, PushQueue push) => DeleteWhere(player, request.ids.ToHashSet().Contains, push);

    [Method("delete_all")]
    public Answer DeleteAll(long player, PushQueue push) => DeleteWhere(player, _ => true, push);

    [Method("delete_all_except")]
    public Answer DeleteAllExcept(long player, Req.MessageIds request, PushQueue push)
    {
        var spared = request.ids.ToHashSet();
        return DeleteWhere(player, id => !spared.Contains(id), push);
    }

    /// <summary>
    /// Tests only the player's own messages, so unknown ids and those of other players match
    /// nothing. Remove pushes the count even if no message was deleted.
    /// </summary>
    Answer DeleteWhere(long player, Predicate<long> isMeant, PushQueue push)
    {
        box.Remove(player, [.. box.Of(player).Where(row => isMeant(InboxBook<TRow>.Id(row)))], push);
        return Answer.Ack;
    }
}
