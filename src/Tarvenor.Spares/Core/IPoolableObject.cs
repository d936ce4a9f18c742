namespace Tarvenor.Core;

/// An object that knows the pool it goes back to.
public interface IPoolableObject<T> where T : class, new()
{
    ObjectPool<T>? ParentPool { get; set; }

    /// Keeps the object from going back to its pool.
    void Destroy();
}
