namespace Tarvenor.Core;

/// <summary>Keeps the latest values, one less than it has slots: a free one parts the newest from the oldest.</summary>
public sealed class RingBuffer<T>(int size)
{
    readonly T[] m_data = new T[size];
    int m_start, m_end;

    public int Capacity => m_data.Length;
    public int Count => (m_end - m_start + Capacity) % Capacity;
    public bool IsEmpty => m_start == m_end;
    /// <summary>What the next value will overwrite.</summary>
    public T Next => m_data[m_end];

    /// <summary>0 is the oldest.</summary>
    public T this[int index] => GetValue(index);
    public T GetValue(int index) => m_data[(m_start + index) % Capacity];

    /// <summary>All slots as they lie.</summary>
    public IReadOnlyList<T> GetData() => m_data;

    public void Add(T value)
    {
        m_data[m_end] = value;
        m_end = (m_end + 1) % Capacity;
        if (IsEmpty) m_start = (m_end + 1) % Capacity;
    }

    public void Clear()
    {
        Array.Clear(m_data);
        m_start = m_end = 0;
    }
}
