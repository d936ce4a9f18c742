namespace Tarvenor.WorldMap.Data;

/// <summary>Keeps the most recently requested sector files, unless they have not been requested for a long time.</summary>
public sealed class WmSectorCacheStrategyLRU : ISectorCacheStrategy
{
    public const int CACHE_SIZE = 10;
    /// <summary>In seconds.</summary>
    public const float CACHE_TTL = 5000;

    /// <summary>The least recently requested file comes first.</summary>
    readonly List<CachingInfo> m_cachedSectors = [];
    readonly List<int> m_outdatedSectors = [];

    public void MarkRequested(int sectorNameHash)
    {
        for (int i = m_cachedSectors.Count - 1; i >= 0; i--)
        {
            if (m_cachedSectors[i].m_globalSectorIdHash == sectorNameHash) m_cachedSectors.RemoveAt(i);
        }
        m_cachedSectors.Add(new(sectorNameHash, Time.Now));
    }

    public void UpdateCache()
    {
        m_outdatedSectors.Clear();
        while (m_cachedSectors.Count > CACHE_SIZE || m_cachedSectors.Count > 0 && Time.Now - m_cachedSectors[0].m_lastUsedTimestamp > CACHE_TTL)
        {
            m_outdatedSectors.Add(m_cachedSectors[0].m_globalSectorIdHash);
            m_cachedSectors.RemoveAt(0);
        }
    }

    public List<int> GetOutdated() => m_outdatedSectors;

    readonly record struct CachingInfo(int m_globalSectorIdHash, double m_lastUsedTimestamp);
}
