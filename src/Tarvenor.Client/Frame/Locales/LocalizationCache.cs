/*
 * Keeps the provider's raw texts by key and count, and replaces the marker for empty texts only on
 * the way out, so callers with either flag share one entry. `LocalizationData` clears the cache
 * when its locale or packages change.
 */
using Key = poSerializer.Key;

namespace Tarvenor.Frame.Locales;

/// <summary>Caches looked-up texts until the language changes.</summary>
public static class LocalizationCache
{
    static readonly Dictionary<(string Key, int Count), string> s_locaCache = new(128);

    public static string GetString(string key, int count = 1, bool translateEmptyStringMarker = true)
    {
        if (!s_locaCache.TryGetValue((key, count), out string? text)) s_locaCache[(key, count)] = text = LocalizationManager.GetProvider.GetString(key, count);
        return LocalizationManager.WithoutMarker(text, translateEmptyStringMarker);
    }

    /// <summary>Different keys can have the same hash.</summary>
    public static int GetHashCode(string key, int count) => unchecked(count + Key.Hash(key) * 31 + 16337);

    public static void Clear() => s_locaCache.Clear();
}
