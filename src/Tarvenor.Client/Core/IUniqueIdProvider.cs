namespace Tarvenor.Core;

/// <summary>Tells objects apart by a number.</summary>
public interface IUniqueIdProvider<in T>
{
    int GetUniqueId(T item);
}
