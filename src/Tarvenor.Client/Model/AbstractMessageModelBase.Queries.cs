namespace Tarvenor.Model;

public abstract partial class AbstractMessageModelBase<TMessage, TUpdateSignal, TUnreadIncreasedSignal, THeader>
{
    public int GetUnreadCount() => m_unreadCount;
    /// <summary>All messages on the server, loaded or not.</summary>
    public int GetCount() => m_totalCount;

    public virtual IReadOnlyList<TMessage?> GetMessages() => m_currentMessages;
    public virtual TMessage? Get(int index) => index >= 0 && index < m_currentMessages.Count ? m_currentMessages[index] : null;

    public TMessage? GetMessage(int index) => Get(index);
    public TMessage? GetMessage(long id) => Get(GetIndex(id)) ?? m_unplaced.GetValueOrDefault(id);

    /// <summary>-1 for a message that is not loaded. So are the following.</summary>
    public int GetIndex(long id) => m_currentMessages.FindIndex(message => message != null && GetMessageId(message) == id);
    public long GetId(int index) => Get(index) is { } message ? GetMessageId(message) : -1;
    public long GetPrevId(long id) => GetId(GetIndex(id) - 1);
    public long GetNextId(long id) => GetIndex(id) is >= 0 and var index ? GetId(index + 1) : -1;

    public void GetAllIds(HashSet<long> ids)
    {
        ids.Clear();
        foreach (var message in m_currentMessages)
            if (message != null) ids.Add(GetMessageId(message));
    }

    /// <summary>Returns true if messages of the wanted window have to be requested, and which ones: from its first empty slot to its last.</summary>
    public bool GetNeededUpdateRange(int wantedStart, int wantedCount, out int neededStart, out int neededCount)
    {
        neededStart = m_currentMessages.Count;
        neededCount = -1;
        if (wantedCount <= 0 || wantedStart >= m_totalCount) return false;

        int start = Math.Max(0, wantedStart), end = start + Math.Min(wantedCount, m_totalCount - start);
        int held = Math.Min(end, m_currentMessages.Count);
        int first = start;
        while (first < held && m_currentMessages[first] != null) first++;
        if (first >= end) return false;

        int last = end - 1;
        while (last < held && m_currentMessages[last] != null) last--;
        neededStart = first;
        neededCount = last + 1 - first;
        return true;
    }
}
