namespace Tarvenor.Model.Marches;

/// <summary>Marches by something that several of them can share. Each list keeps the order of adding.</summary>
/// <param name="dropsEmptyLists">Whether a key is forgotten with its last march.</param>
sealed class MarchIndex<TKey>(bool dropsEmptyLists) where TKey : notnull
{
    readonly Dictionary<TKey, List<Resp.ExtendedMarch>> m_lists = new(8);

    /// <summary>The index's own list, or null.</summary>
    public List<Resp.ExtendedMarch>? Get(TKey key) => m_lists.GetValueOrDefault(key);

    public void Add(TKey key, Resp.ExtendedMarch march)
    {
        if (!m_lists.TryGetValue(key, out var marches)) m_lists.Add(key, marches = new(2));
        marches.Add(march);
    }

    public void Remove(TKey key, long marchId)
    {
        if (!m_lists.TryGetValue(key, out var marches)) return;
        int index = marches.FindLastIndex(each => each.march!.id == marchId);
        if (index >= 0) marches.RemoveAt(index);
        if (dropsEmptyLists && marches.Count == 0) m_lists.Remove(key);
    }

    public void Forget(TKey key) => m_lists.Remove(key);

    /// <summary>Also empties the lists, for those who still hold one.</summary>
    public void Clear()
    {
        foreach (var marches in m_lists.Values) marches.Clear();
        m_lists.Clear();
    }
}
