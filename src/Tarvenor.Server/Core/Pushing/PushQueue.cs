using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Core.Pushing;

/// <summary>The pushes of one step, in the order in which clients must apply them. They are sent after the step has been committed.</summary>
public sealed class PushQueue
{
    readonly record struct Entry(long Player, WireMessage Message, ServerAction Action);

    readonly List<Entry> _entries = [];
    readonly List<Action> _then = [];

    public bool IsEmpty => _entries.Count == 0;

    public void Save(long player, WireMessage message) => Add(new(player, message, ServerAction.Save));
    public void Delete(long player, WireMessage message) => Add(new(player, message, ServerAction.Delete));

    /// <summary>Adds an action for other connections. It runs on the world's thread after the pushes have been sent.</summary>
    internal void Then(Action send) => _then.Add(send);
    internal void RunRest() => _then.ForEach(send => send());

    void Add(Entry entry)
    {
        Readable.Check(entry.Message);
        _entries.Add(entry);
    }

    /// <summary>Returns one list per player. Clients apply a list from its end, so the order is reversed.</summary>
    internal IEnumerable<(long Player, Resp.NotificationList List)> Lists()
    {
        foreach (var own in _entries.GroupBy(e => e.Player))
        {
            var list = new Resp.NotificationList();
            foreach (var entry in own.Reverse())
                list.notification.Add(new()
                {
                    type = entry.Message.WireName,
                    data = entry.Message.ToBytes(),
                    actionType = entry.Action == ServerAction.Save ? Shr.ActionType.ActionType_SAVE : Shr.ActionType.ActionType_DELETE,
                });
            yield return (own.Key, list);
        }
    }
}
