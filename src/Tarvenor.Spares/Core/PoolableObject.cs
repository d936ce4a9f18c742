namespace Tarvenor.Core;

/// <summary>Base for objects with several owners: when the last one lets go, the object returns to its pool.</summary>
public class PoolableObject : IPoolableObject<PoolableObject>
{
    int m_owners;

    public virtual ObjectPool<PoolableObject>? ParentPool { get; set; }

    protected bool IsDestroyed { get; private set; }

    public virtual void Destroy() => IsDestroyed = true;

    /// <summary>Every owner calls this once, and <see cref="Release"/> when it needs the object no longer.</summary>
    public void Retain() => m_owners++;

    public void Release()
    {
        if (m_owners == 0) throw new InvalidOperationException("The object has no owner who could let go of it");
        if (--m_owners > 0) return;
        if (!IsDestroyed && ParentPool is { IsDestroyed: false } pool) pool.AddObject(this);
        else ParentPool = null;
    }
}
