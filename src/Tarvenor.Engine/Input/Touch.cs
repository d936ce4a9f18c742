namespace Tarvenor.Engine;

/// <summary>A touch, or the mouse while its left button is pressed. Positions are in pixels from the bottom left corner.</summary>
public readonly record struct Touch
{
    /// <summary>The lowest free number at its beginning. The mouse is always 0.</summary>
    public int Id { get; init; }
    public Vector2 Position { get; init; }
    /// <summary>The movement since the last frame.</summary>
    public Vector2 Delta { get; init; }
    public TouchPhase Phase { get; init; }
    /// <summary>The time since the last frame in seconds.</summary>
    public float DeltaTime { get; init; }
    /// <summary>True for touches that simulate a pinch gesture from the mouse wheel. They do not click anything.</summary>
    public bool Synthetic { get; init; }
}
