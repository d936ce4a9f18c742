namespace Tarvenor.Engine;

public enum CanvasMode
{
    /// Fills the window.
    Screen,
    /// Has a fixed size and a position in a 3D scene.
    World,
}
