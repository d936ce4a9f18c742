using Tarvenor.Frame;

namespace Tarvenor.Model;

/// A mailbox: how many letters lie on the server, and how many of them are unread.
public abstract class AbstractMessageModelBase<TMessage, TUpdateSignal, TUnreadIncreasedSignal> : TvModel
    where TMessage : class where TUpdateSignal : Signal where TUnreadIncreasedSignal : Signal
{
    readonly List<TMessage?> m_currentMessages = [];
    int m_unreadCount, m_totalCount;

    [Inject] public TUpdateSignal UpdateSignal { get; set; }
    [Inject] public TUnreadIncreasedSignal UnreadIncreasedSignal { get; set; }

    public int GetUnreadCount() => m_unreadCount;
    public int GetCount() => m_totalCount;

    public void Reset()
    {
        if (m_currentMessages.Count == 0 && m_totalCount == 0 && m_unreadCount == 0) return;
        m_currentMessages.Clear();
        m_totalCount = m_unreadCount = 0;
        UpdateSignal.Dispatch();
    }

    /// New letters lie on top: those that are held already move down.
    public void SetUnreadCount(int unread, int read)
    {
        if (unread == m_unreadCount && unread + read == m_totalCount) return;
        if (unread > m_unreadCount)
        {
            UnreadIncreasedSignal.Dispatch();
            if (m_currentMessages.Count > 0) m_currentMessages.InsertRange(0, new TMessage?[unread - m_unreadCount]);
        }
        m_unreadCount = unread;
        m_totalCount = unread + read;
        if (m_totalCount == 0) Reset();
        UpdateSignal.Dispatch();
    }
}
