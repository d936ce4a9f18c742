namespace Tarvenor.Engine;

/// Draws all graphics below it.
public sealed class Canvas : Component
{
    internal static void OrderChanged(Transform t) { }
    internal static void RefreshAll() { }
}
