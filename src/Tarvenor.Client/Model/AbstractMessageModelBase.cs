using Tarvenor.Frame;

namespace Tarvenor.Model;

/// <summary>A list that the server holds and sends page by page, newest first. Slot i is the message at position i, or null until it is loaded.</summary>
public abstract partial class AbstractMessageModelBase<TMessage, TUpdateSignal, TUnreadIncreasedSignal, THeader> : TvModel, IMessageModel<TMessage>
    where TMessage : class where TUpdateSignal : Signal where TUnreadIncreasedSignal : Signal
{
    /// <summary>Counts and positions from the server are limited to this, because each position takes a slot in memory.</summary>
    const int MAX_COUNT = 1_000_000;

    readonly List<TMessage?> m_currentMessages = [];
    /// <summary>Messages whose position is unknown since the list began anew. One of them may be open.</summary>
    readonly Dictionary<long, TMessage> m_unplaced = [];
    int m_unreadCount, m_totalCount;

    [Inject] public TUpdateSignal UpdateSignal { get; set; }
    [Inject] public TUnreadIncreasedSignal UnreadIncreasedSignal { get; set; }

    public void Reset()
    {
        if (m_currentMessages.Count == 0 && m_totalCount == 0 && m_unreadCount == 0) return;
        m_currentMessages.Clear();
        m_unplaced.Clear();
        m_totalCount = m_unreadCount = 0;
        RaiseUpdate();
    }

    /// <summary>Forgets all positions, because news of the mailbox may have been lost. The screens request the pages that they show again.</summary>
    public void StartOver()
    {
        if (m_currentMessages.Count == 0) return;
        foreach (var message in m_currentMessages)
            if (message != null) m_unplaced[GetMessageId(message)] = message;
        m_currentMessages.Clear();
        RaiseUpdate();
    }

    /// <summary>Stores one page. Messages that are already loaded keep their content. A page outside the list is dropped, and one that contradicts the list
    /// replaces it.</summary>
    public void Add(IReadOnlyList<THeader> headers, int offset)
    {
        if (offset < 0 || offset > m_totalCount) return;
        for (int i = 0; i < headers.Count; i++)
        {
            if (!IsElsewhere(GetHeaderId(headers[i]), offset + i)) continue;
            StartOver();
            break;
        }
        for (int i = 0; i < headers.Count; i++) AddMessage(Place(headers[i]), offset + i);
        RaiseUpdate();
    }

    /// <summary>Replaces the message with the same id. A message that was never in the list is dropped: its position is unknown.</summary>
    public void AddMessage(TMessage message)
    {
        long id = GetMessageId(message);
        if (m_unplaced.ContainsKey(id))
        {
            m_unplaced[id] = message;
            RaiseUpdate();
        }
        else
        {
            AddMessage(message, GetIndex(id));
        }
    }

    public void AddMessage(TMessage message, int index)
    {
        if (index is < 0 or >= MAX_COUNT) return;
        while (m_currentMessages.Count <= index) m_currentMessages.Add(null);
        m_currentMessages[index] = message;
        RaiseUpdate();
    }

    public bool RemoveMessage(long id) => m_unplaced.Remove(id) | RemoveMessage(GetIndex(id), moveOthers: true);

    /// <summary>Takes the slot out of the list, or only empties it.</summary>
    public bool RemoveMessage(int index, bool moveOthers)
    {
        if (index < 0 || index >= m_currentMessages.Count) return false;
        if (moveOthers) m_currentMessages.RemoveAt(index);
        else m_currentMessages[index] = null;
        RaiseUpdate();
        return true;
    }

    public void RemoveMessages(ICollection<long> ids)
    {
        int removed = ids.Count(m_unplaced.Remove);
        removed += m_currentMessages.RemoveAll(message => message != null && ids.Contains(GetMessageId(message)));
        if (removed > 0) RaiseUpdate();
    }

    public bool RemoveAllMessagesExcept(ICollection<long> ids)
    {
        foreach (long id in m_unplaced.Keys.Except(ids)) m_unplaced.Remove(id);
        m_currentMessages.RemoveAll(message => message == null || !ids.Contains(GetMessageId(message)));
        RaiseUpdate();
        return true;
    }

    /// <summary>New messages are on top: those that are held already move down.</summary>
    public void SetUnreadCount(int unread, long read)
    {
        unread = Math.Clamp(unread, 0, MAX_COUNT);
        int total = Math.Min(unread + (int)Math.Clamp(read, 0, MAX_COUNT), MAX_COUNT);
        if (unread == m_unreadCount && total == m_totalCount) return;
        if (unread > m_unreadCount)
        {
            UnreadIncreasedSignal.Dispatch();
            if (m_currentMessages.Count > 0) m_currentMessages.InsertRange(0, new TMessage?[unread - m_unreadCount]);
        }
        m_unreadCount = unread;
        m_totalCount = total;
        if (m_totalCount == 0) Reset();
        RaiseUpdate();
    }

    protected abstract TMessage CreateMessage(THeader header);
    protected abstract void SetHeader(TMessage message, THeader header);
    protected abstract long GetMessageId(TMessage message);
    protected abstract long GetHeaderId(THeader header);

    /// <summary>True if the message is held at another position, or another message at this one.</summary>
    bool IsElsewhere(long id, int index) => GetId(index) is not -1 and var held ? held != id : GetIndex(id) != -1;

    TMessage Place(THeader header)
    {
        long id = GetHeaderId(header);
        if (GetMessage(id) is not { } loaded) return CreateMessage(header);
        m_unplaced.Remove(id);
        SetHeader(loaded, header);
        return loaded;
    }

    void RaiseUpdate()
    {
        m_changes++;
        UpdateSignal.Dispatch();
    }
}
