namespace Tarvenor.Tutorial;

/// <summary>Covers the screen around one control, and lets the pointer through at some other points.</summary>
public sealed class TutorialClickSurface : Image
{
    public Func<Vector2, bool>? HasGapAt { get; set; }
    /// <summary>The area that is not covered by the colour, in the surface's own space.</summary>
    public Rect Window { get; set => Change(ref field, value); }

    public override bool HitTest(Vector2 screen, Camera? camera) => base.HitTest(screen, camera) && HasGapAt?.Invoke(screen) != true;

    protected override void Build(VertexBuilder v)
    {
        Vector2 min = Area.Min, max = Area.Max, low = Vector2.Clamp(Window.Min, min, max), high = Vector2.Clamp(Window.Max, min, max);
        Cover(min, new(max.X, low.Y));
        Cover(new(min.X, high.Y), max);
        Cover(new(min.X, low.Y), new(low.X, high.Y));
        Cover(new(high.X, low.Y), new(max.X, high.Y));

        void Cover(Vector2 from, Vector2 to) => v.AddQuad(from, to, default, default, Color);
    }
}
