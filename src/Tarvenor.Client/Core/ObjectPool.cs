namespace Tarvenor.Core;

/// <summary>Keeps objects that are made and dropped often; the one that came back last goes out first.
/// Whoever returns an object resets it. The pool takes no lock.</summary>
public class ObjectPool<T>(ObjectPoolType type) where T : class, new()
{
    public delegate T PoolObjectFactoryMethod();

    readonly Stack<T> m_stack = new();
    int m_maxElements;

    public int Count => m_stack.Count;

    /// <summary>Makes new objects; without it their constructor does.</summary>
    public PoolObjectFactoryMethod? FactoryMethod { get; set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Fills an empty pool and revives a destroyed one. A pool of fixed size is initialized only once.</summary>
    public bool Initialize(int numberOfObjects)
    {
        if (Count != 0 || type == ObjectPoolType.FixedSize && m_maxElements != 0) return false;
        for (int i = 0; i < numberOfObjects; i++) StackPush(CreatePoolObject());
        m_maxElements = numberOfObjects;
        IsDestroyed = false;
        return true;
    }

    public T? GetObject()
    {
        if (IsDestroyed) return null;
        if (Count > 0) return StackPop();
        bool makesNew = type == ObjectPoolType.AutoExpand || type == ObjectPoolType.FixedSize && m_maxElements > 0;
        return makesNew ? CreatePoolObject() : null;
    }

    /// <summary>Answers whether the pool has taken the object.</summary>
    public bool AddObject(T? item)
    {
        if (item == null || IsDestroyed) return false;
        if (type == ObjectPoolType.FixedSize && Count >= m_maxElements) return false;
        return StackPush(item);
    }

    public void Clear() => StackClear();

    public void Destroy()
    {
        Clear();
        IsDestroyed = true;
    }

    protected virtual bool StackPush(T item)
    {
        m_stack.Push(item);
        return true;
    }

    protected virtual T StackPop() => m_stack.Pop();

    protected virtual void StackClear() => m_stack.Clear();

    T CreatePoolObject() => FactoryMethod?.Invoke() ?? new T();
}
