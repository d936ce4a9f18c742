/*
 * Mirrors the stack with a set of ids, which each override changes along with it.
 */
namespace Tarvenor.Core;

/// <summary>A pool that refuses an object which it holds already.</summary>
public class ObjectPoolGuarded<T>(ObjectPoolType type, IUniqueIdProvider<T> uniqueIdProvider) : ObjectPool<T>(type) where T : class, new()
{
    readonly HashSet<int> m_guard = [];

    /// <summary>
    /// A known id stops here with false, before the stack changes.
    /// </summary>
    protected override bool StackPush(T item) => m_guard.Add(uniqueIdProvider.GetUniqueId(item)) && base.StackPush(item);

    protected override T StackPop()
    {
        var item = base.StackPop();
        // Otherwise the pool would refuse the object when it returns.
        m_guard.Remove(uniqueIdProvider.GetUniqueId(item));
        return item;
    }

    protected override void StackClear()
    {
        base.StackClear();
        m_guard.Clear();
    }
}
