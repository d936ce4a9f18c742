using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Services.Assets;

/// <summary>The records of one kind. If several have the same key, a record of the active event with the highest priority wins,
/// then one without an event. Among those, the record with the highest priority wins.</summary>
sealed class GameAssetTable<TKey, TAsset>(Func<TAsset, TKey> keyOf, IEqualityComparer<TKey>? comparer = null) : IGameAssetTable
    where TKey : notnull
    where TAsset : class, IAsset
{
    readonly Dictionary<TKey, List<TAsset>> m_assets = new(comparer);
    readonly Dictionary<TKey, TAsset> m_found = new(comparer);

    internal void Merge(List<TAsset> assets)
    {
        foreach (var asset in assets)
        {
            var key = keyOf(asset);
            if (!m_assets.TryGetValue(key, out var same)) m_assets[key] = same = [];
            int at = same.FindIndex(other => other.Priority < asset.Priority);
            same.Insert(at < 0 ? same.Count : at, asset);
        }
    }

    internal TAsset? Get(TKey key)
    {
        if (m_found.TryGetValue(key, out var known)) return known;
        if (!m_assets.TryGetValue(key, out var assets)) return null;
        var found = GameAssetDatabaseManager.ActiveEvents.Select(e => assets.Find(a => a.EventName == e.Name)).FirstOrDefault(a => a != null)
            ?? assets.Find(a => a.EventName.Length == 0);
        if (found != null) m_found[key] = found;
        return found;
    }

    /// <summary>Returns the winning record for each key.</summary>
    internal List<TAsset> GetAll() => [.. m_assets.Keys.Select(Get).OfType<TAsset>()];

    public void ClearCache() => m_found.Clear();

    public void Clear()
    {
        m_found.Clear();
        m_assets.Clear();
    }
}

interface IGameAssetTable
{
    /// <summary>Call this when the active events or the records have changed.</summary>
    void ClearCache();
    void Clear();
}
