namespace Tarvenor.Engine;

public enum CanvasMode
{
    /// Fills the window, whatever its size.
    Screen,
    /// Stands in a 3D scene with a size of its own.
    World,
}
