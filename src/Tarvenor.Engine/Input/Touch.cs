namespace Tarvenor.Engine;

/// A finger on the screen, or the mouse while its left button is held. Positions are pixels from the lower left corner.
public readonly record struct Touch
{
    /// The lowest free number when it began; the mouse is always 0.
    public int Id { get; init; }
    public Vector2 Position { get; init; }
    /// How far it moved since the last frame.
    public Vector2 Delta { get; init; }
    public TouchPhase Phase { get; init; }
    /// Seconds since the last frame.
    public float DeltaTime { get; init; }
    /// Made from the mouse wheel: zooms like two fingers, but presses nothing.
    public bool Synthetic { get; init; }
}
