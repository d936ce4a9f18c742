namespace Tarvenor.Engine;

/// A touch, or the mouse while its left button is pressed. Positions are in pixels from the bottom left corner.
public readonly record struct Touch
{
    /// The lowest free number at its beginning. The mouse is always 0.
    public int Id { get; init; }
    public Vector2 Position { get; init; }
    /// The movement since the last frame.
    public Vector2 Delta { get; init; }
    public TouchPhase Phase { get; init; }
    /// The time since the last frame in seconds.
    public float DeltaTime { get; init; }
    /// True for touches that simulate a pinch gesture from the mouse wheel. They do not click anything.
    public bool Synthetic { get; init; }
}
