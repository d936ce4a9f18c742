using System.Collections;
using Tarvenor.Frame;

namespace Tarvenor.Core;

/// <summary>The messages that a model keeps in an order, with places that may be empty. What leaves it goes back to the pool of messages at once.</summary>
public sealed class ProtobufList<T> : IList<T?>, IReadOnlyList<T?> where T : class
{
    readonly List<T?> m_list;
    readonly TvModel m_recycler;

    /// <summary>A prefilled list starts with as many empty places.</summary>
    public ProtobufList(TvModel recycler, int capacity = 0, bool prefillList = false)
    {
        m_recycler = recycler;
        m_list = new(capacity);
        if (prefillList) m_list.AddRange(new T?[capacity]);
    }

    public int Count => m_list.Count;
    public bool IsReadOnly => false;

    public T? this[int index]
    {
        get => m_list[index];
        set
        {
            if (!ReferenceEquals(m_list[index], value)) Recycle(m_list[index]);
            m_list[index] = value;
        }
    }

    public void Add(T? item) => m_list.Add(item);
    public void Insert(int index, T? item) => m_list.Insert(index, item);
    public int IndexOf(T? item) => m_list.IndexOf(item);
    public bool Contains(T? item) => m_list.Contains(item);
    public void CopyTo(T?[] array, int index) => m_list.CopyTo(array, index);

    public bool Remove(T? item)
    {
        int index = IndexOf(item);
        if (index >= 0) RemoveAt(index);
        return index >= 0;
    }

    public void RemoveAt(int index)
    {
        Recycle(m_list[index]);
        m_list.RemoveAt(index);
    }

    public void Clear()
    {
        foreach (var item in m_list) Recycle(item);
        m_list.Clear();
    }

    public List<T?>.Enumerator GetEnumerator() => m_list.GetEnumerator();
    IEnumerator<T?> IEnumerable<T?>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void Recycle(T? item)
    {
        if (item != null) m_recycler.RecycleResponseObject(item);
    }
}
