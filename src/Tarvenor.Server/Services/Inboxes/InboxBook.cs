using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Inboxes;

/// <summary>Base class for the messages of one kind in the players' mailboxes.</summary>
abstract class InboxBook<TRow>(World world) where TRow : InboxRow, new()
{
    /// <summary>The maximum per player. A new message then replaces the oldest one.</summary>
    public const int MOST = 500;

    protected World World => world;

    public static long Id(TRow row) => long.Parse(row.Key);

    /// <summary>Newest first.</summary>
    public List<TRow> Of(long player) => [.. world.Table<TRow>().Of(player).Reverse()];

    /// <summary>Refuses an unknown id and the id of another player's message.</summary>
    public TRow Own(long player, long id) => world.Table<TRow>().Get(player, id) ?? throw Refusal.UnknownId();

    /// <summary>Marks messages as read. Clients receive the new headers with their index in the list.</summary>
    public void MarkRead(long player, Predicate<long> isMeant, PushQueue push)
    {
        List<TRow>? page = null;
        var pages = new List<(int Offset, List<TRow> Rows)>();
        foreach (var (index, row) in Of(player).Index())
        {
            if (row.IsRead || !isMeant(Id(row)))
            {
                page = null;
                continue;
            }
            world.Table<TRow>().Edit(row).IsRead = true;
            if (page == null) pages.Add((index, page = []));
            page.Add(row);
        }
        if (pages.Count == 0) return;
        foreach (var (offset, rows) in pages) push.Save(player, Page(offset, rows));
        PushCount(player, push);
    }

    /// <summary>Marks a message as read when it is opened. The response contains the new header.</summary>
    public virtual void Open(TRow row, PushQueue push)
    {
        if (row.IsRead) return;
        world.Table<TRow>().Edit(row).IsRead = true;
        PushCount(row.Owner, push);
    }

    public void Remove(long player, IEnumerable<TRow> rows, PushQueue push)
    {
        foreach (var row in rows) world.Table<TRow>().Remove(row);
        PushCount(player, push);
    }

    public void PushCount(long player, PushQueue push) => push.Save(player, CountOf(player));

    /// <summary>Returns the message with the player's number of messages.</summary>
    public WireMessage CountOf(long player)
    {
        var all = world.Table<TRow>().Of(player);
        return Count(all.Count, all.Count(row => !row.IsRead));
    }

    /// <summary>Returns one page of the list, beginning at the offset.</summary>
    public abstract WireMessage Page(int offset, IEnumerable<TRow> rows);
    protected abstract WireMessage Count(int all, int unread);
    /// <summary>Returns the message that names a deleted message.</summary>
    protected abstract WireMessage IdOf(long id);

    /// <summary>Stores the new message, deletes the oldest one if the mailbox is full, and notifies the player.</summary>
    protected TRow File(long player, long id, TRow row, PushQueue push)
    {
        if (Of(player) is { Count: >= MOST } all)
        {
            push.Delete(player, IdOf(Id(all[^1])));
            Remove(player, [all[^1]], push);
        }
        world.Table<TRow>().Add(player, id, row);
        PushCount(player, push);
        return row;
    }
}
