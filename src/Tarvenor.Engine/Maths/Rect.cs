namespace Tarvenor.Engine;

/// <summary>A rectangle with an upward y axis.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public Rect(Vector2 min, Vector2 size) : this(min.X, min.Y, size.X, size.Y) { }

    public Vector2 Min => new(X, Y);
    public Vector2 Max => new(X + Width, Y + Height);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public static Rect FromMinMax(Vector2 min, Vector2 max) => new(min, max - min);
    public bool Contains(Vector2 p) => p.X >= X && p.Y >= Y && p.X < X + Width && p.Y < Y + Height;
    public bool Overlaps(Rect r) => r.X < X + Width && r.X + r.Width > X && r.Y < Y + Height && r.Y + r.Height > Y;

    /// <summary>Returns the intersection, or a rectangle of size 0 if there is none.</summary>
    public Rect Common(Rect r)
    {
        var min = Vector2.Max(Min, r.Min);
        return new(min, Vector2.Max(Vector2.Min(Max, r.Max) - min, Vector2.Zero));
    }
}
