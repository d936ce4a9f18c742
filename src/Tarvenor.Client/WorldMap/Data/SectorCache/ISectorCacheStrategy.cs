namespace Tarvenor.WorldMap.Data;

/// Decides which sector files the cache forgets. Files are named by the hash of their name.
public interface ISectorCacheStrategy
{
    void MarkRequested(int sectorNameHash);
    void UpdateCache();
    /// The files that the last `UpdateCache` gave up.
    List<int> GetOutdated();
}
