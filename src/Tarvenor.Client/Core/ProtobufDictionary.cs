using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Tarvenor.Frame;

namespace Tarvenor.Core;

/// <summary>The messages that a model keeps, by key. What leaves it by removing, replacing or clearing goes back to the pool of messages at once.
/// It lists them in the order of adding; one that is added after a removal may take the free place.</summary>
public sealed class ProtobufDictionary<TKey, TValue>(TvModel recycler, int capacity = 0) : IDictionary<TKey, TValue>
    where TKey : notnull where TValue : class
{
    readonly Dictionary<TKey, TValue> m_dictionary = new(capacity);

    public int Count => m_dictionary.Count;
    public Dictionary<TKey, TValue>.KeyCollection Keys => m_dictionary.Keys;
    public Dictionary<TKey, TValue>.ValueCollection Values => m_dictionary.Values;
    public bool IsReadOnly => false;

    ICollection<TKey> IDictionary<TKey, TValue>.Keys => Keys;
    ICollection<TValue> IDictionary<TKey, TValue>.Values => Values;
    ICollection<KeyValuePair<TKey, TValue>> Pairs => m_dictionary;

    public TValue this[TKey key]
    {
        get => m_dictionary[key];
        set
        {
            if (m_dictionary.TryGetValue(key, out var old) && ReferenceEquals(old, value)) return;
            Remove(key);
            Add(key, value);
        }
    }

    public void Add(TKey key, TValue value) => m_dictionary.Add(key, value);
    public bool TryAdd(TKey key, TValue value) => m_dictionary.TryAdd(key, value);
    public bool ContainsKey(TKey key) => m_dictionary.ContainsKey(key);
    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => m_dictionary.TryGetValue(key, out value);
    public TValue? GetValueOrNull(TKey key) => m_dictionary.GetValueOrDefault(key);

    public bool Remove(TKey key)
    {
        if (!m_dictionary.TryGetValue(key, out var value)) return false;
        Recycle(value);
        return m_dictionary.Remove(key);
    }

    /// <summary>Takes a message out and leaves it to the caller, who gives it back.</summary>
    public TValue? Take(TKey key) => m_dictionary.Remove(key, out var value) ? value : null;

    public void Clear()
    {
        foreach (var value in m_dictionary.Values) Recycle(value);
        m_dictionary.Clear();
    }

    /// <summary>The message changes its owner and stays alive.</summary>
    public void MoveEntryTo(TKey key, ProtobufDictionary<TKey, TValue> target)
    {
        if (Take(key) is { } value) target.Add(key, value);
    }

    public void AddValuesToList(List<TValue> list) => m_dictionary.FillListFromValues(list, keepContent: true);

    /// <summary>For lists that are made again when something changed: fills the list and takes the flag away.</summary>
    public void RebuildListFromValues(List<TValue> list, ref bool dirty)
    {
        dirty = false;
        m_dictionary.FillListFromValues(list, keepContent: false);
    }

    public void Add(KeyValuePair<TKey, TValue> pair) => Add(pair.Key, pair.Value);
    /// <summary>By its key alone.</summary>
    public bool Remove(KeyValuePair<TKey, TValue> pair) => Remove(pair.Key);
    public bool Contains(KeyValuePair<TKey, TValue> pair) => Pairs.Contains(pair);
    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int index) => Pairs.CopyTo(array, index);

    public Dictionary<TKey, TValue>.Enumerator GetEnumerator() => m_dictionary.GetEnumerator();
    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void Recycle(TValue? value)
    {
        if (value != null) recycler.RecycleResponseObject(value);
    }
}
