namespace Tarvenor.Engine;

/// Something drawn in the user interface.
public abstract class Graphic : Component
{
    internal static void Moved(SceneObject o) { }
}
