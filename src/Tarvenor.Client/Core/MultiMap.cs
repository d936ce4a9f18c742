using System.Diagnostics.CodeAnalysis;

namespace Tarvenor.Core;

/// <summary>Several values under each key. A key stays when its last value goes.</summary>
public sealed class MultiMap<TKey, TValue> where TKey : notnull
{
    readonly Dictionary<TKey, List<TValue>> m_dictionary = [];

    public Dictionary<TKey, List<TValue>>.KeyCollection Keys => m_dictionary.Keys;

    /// <summary>A new key gets an empty list, and is there from then on.</summary>
    public List<TValue> this[TKey key] => m_dictionary.TryGetValue(key, out var values) ? values : m_dictionary[key] = [];

    public void Add(TKey key, TValue value) => this[key].Add(value);
    public bool Remove(TKey key, TValue value) => TryGetValue(key, out var values) && values.Remove(value);
    public bool Remove(TKey key) => m_dictionary.Remove(key);
    public bool ContainsKey(TKey key) => m_dictionary.ContainsKey(key);
    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out List<TValue> values) => m_dictionary.TryGetValue(key, out values);
    public void Clear() => m_dictionary.Clear();
}
