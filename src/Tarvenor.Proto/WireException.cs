namespace Tarvenor.Proto;

/// <summary>Thrown for invalid encoded data, and for messages that cannot be encoded.</summary>
public sealed class WireException(string message) : Exception(message)
{
    internal static WireException UndeclaredOnReading<T>(int value) => new($"No {typeof(T)} enum is mapped to the wire-value {value}");

    internal static WireException UndeclaredOnWriting<T>(int value) => new($"No wire-value is mapped to the enum {typeof(T)}.{value}");
}
