namespace Tarvenor.WorldMap.Entities;

/// <summary>Maps levels to entries that are listed in ascending order of the level from which each holds.
/// The first one also serves all levels below it.</summary>
sealed class WmLevelTable<T>(IEnumerable<(int FromLevel, T Value)> entries)
{
    readonly (int FromLevel, T Value)[] m_entries = [.. entries];

    /// <summary>The default value if the table is empty.</summary>
    public T? Get(int level)
    {
        int at = m_entries.Length - 1;
        while (at > 0 && m_entries[at].FromLevel > level) at--;
        return at < 0 ? default : m_entries[at].Value;
    }
}
