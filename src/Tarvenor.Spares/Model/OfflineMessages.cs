namespace Tarvenor.Model;

/// <summary>The messages that an offline double holds, newest first. `count` is told how many of them are unread and how many are read.</summary>
public sealed class OfflineMessages<TMessage>(Func<TMessage, long> idOf, Func<TMessage, bool> isRead, Action<TMessage> markRead, Action<int, long> count)
    : List<TMessage> where TMessage : class
{
    public TMessage? Find(long id) => FindLast(message => idOf(message) == id);

    public void MarkRead(Predicate<long> isMeant)
    {
        foreach (var message in this.Where(message => isMeant(idOf(message)))) markRead(message);
        TellCount();
    }

    public void Delete(Predicate<long> isMeant)
    {
        RemoveAll(message => isMeant(idOf(message)));
        TellCount();
    }

    public void TellCount()
    {
        int unread = this.Count(message => !isRead(message));
        count(unread, Count - unread);
    }
}
