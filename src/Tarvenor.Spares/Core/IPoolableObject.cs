namespace Tarvenor.Core;

/// <summary>An object that knows the pool it goes back to.</summary>
public interface IPoolableObject<T> where T : class, new()
{
    ObjectPool<T>? ParentPool { get; set; }

    /// <summary>Keeps the object from going back to its pool.</summary>
    void Destroy();
}
