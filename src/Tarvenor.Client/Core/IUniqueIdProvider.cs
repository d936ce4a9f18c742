namespace Tarvenor.Core;

/// Tells objects apart by a number.
public interface IUniqueIdProvider<in T>
{
    int GetUniqueId(T item);
}
