namespace Tarvenor.Engine;

/// Tells the user interface what pointer and keys do.
public sealed class EventSystem : Component
{
    internal static void Deliver() { }
}
