namespace Tarvenor.Engine;

public enum CanvasMode
{
    /// <summary>Fills the window.</summary>
    Screen,
    /// <summary>Has a fixed size and a position in a 3D scene.</summary>
    World,
}
