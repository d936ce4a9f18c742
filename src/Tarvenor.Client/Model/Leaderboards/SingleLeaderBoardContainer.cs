namespace Tarvenor.Model.Leaderboards;

/// <summary>A leaderboard that arrives page by page. Places that are not loaded yet are empty.</summary>
public abstract class SingleLeaderBoardContainer<TEntry> where TEntry : class
{
    /// <summary>More places than any leaderboard has.</summary>
    const int MAX_TOTAL_COUNT = 1_000_000;

    readonly List<TEntry?> m_entries = [];

    /// <summary>False if the index lies outside the board. Places that are not loaded answer like nobody.</summary>
    public bool GetLeaderboardEntry(int index, out Shr.PlayerInfo? player, out long score, out int rank)
    {
        player = null;
        score = 0;
        rank = 0;
        if (index < 0 || index >= m_entries.Count) return false;
        if (m_entries[index] is { } entry) GetDataFromEntry(entry, out player, out score, out rank);
        return true;
    }

    public bool IsEntryLoaded(int index) => m_entries.ElementAtOrDefault(index) != null;
    public int GetLeaderboardEntryCount() => m_entries.Count;
    public void Clear() => m_entries.Clear();

    protected abstract void GetDataFromEntry(TEntry entry, out Shr.PlayerInfo? player, out long score, out int rank);

    /// <summary>Returns false if nothing can have changed.</summary>
    protected bool InternalUpdate(int totalCount, int offset, List<TEntry> entries)
    {
        if (totalCount is < 0 or > MAX_TOTAL_COUNT || offset < 0 || offset > totalCount) return false;
        if (totalCount == 0 && m_entries.Count == 0) return false;
        UpdateLeaderboardLength(totalCount);
        int count = Math.Min(entries.Count, totalCount - offset);
        for (int i = 0; i < count; i++) m_entries[offset + i] = entries[i];
        return true;
    }

    void UpdateLeaderboardLength(int totalCount)
    {
        m_entries.EnsureCapacity(totalCount);
        while (m_entries.Count < totalCount) m_entries.Add(null);
        m_entries.RemoveRange(totalCount, m_entries.Count - totalCount);
    }
}
