namespace Tarvenor.WorldMap.Data;

/// <summary>Decides which sector files the cache forgets. Files are named by the hash of their name.</summary>
public interface ISectorCacheStrategy
{
    void MarkRequested(int sectorNameHash);
    void UpdateCache();
    /// <summary>The files that the last `UpdateCache` gave up.</summary>
    List<int> GetOutdated();
}
