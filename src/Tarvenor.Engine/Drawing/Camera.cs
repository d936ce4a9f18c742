namespace Tarvenor.Engine;

/// Shows a part of the world.
public sealed class Camera : Component
{
    internal static void DrawAll() { }
}
