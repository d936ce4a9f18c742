namespace Tarvenor.Core;

/// <summary>What the game does with maps beyond the platform's own means.</summary>
public static class DictionaryExtensions
{
    /// <summary>Throws at the first key that the target has already.</summary>
    public static void CopyTo<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, Dictionary<TKey, TValue> target) where TKey : notnull
    {
        foreach (var (key, value) in dictionary) target.Add(key, value);
    }

    public static void FillListFromValues<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, List<TValue> list, bool keepContent) where TKey : notnull
    {
        if (!keepContent) list.Clear();
        list.AddRange(dictionary.Values);
    }

    /// <summary>The same pairs, in whatever order.</summary>
    public static bool EqualsTo<TKey, TValue>(this Dictionary<TKey, TValue>? dictionary, Dictionary<TKey, TValue>? other) where TKey : notnull =>
        dictionary == other || dictionary != null && other != null && dictionary.Count == other.Count
        && dictionary.All(pair => other.TryGetValue(pair.Key, out var value) && EqualityComparer<TValue>.Default.Equals(pair.Value, value));

    /// <summary>As "1:a;2:b;".</summary>
    public static string ToCommaSeperatedString<TKey, TValue>(this Dictionary<TKey, TValue> dictionary) where TKey : notnull =>
        string.Concat(dictionary.Select(pair => StringFormat.Format("{0}:{1};", pair.Key, pair.Value)));
}
