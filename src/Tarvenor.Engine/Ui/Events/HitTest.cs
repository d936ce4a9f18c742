namespace Tarvenor.Engine;

/// Finds what lies under a point of the screen.
static class HitTest
{
    public static Func<Vector2, SceneObject?> Source = static _ => null;

    /// The front-most object that takes the pointer there, and the camera through which it is seen.
    public static SceneObject? FrontMost(Vector2 screen, out Camera? camera)
    {
        camera = null;
        return Source(screen);
    }

    /// On the screen.
    public static Vector2 MiddleOf(RectTransform rect)
    {
        var middle = rect.ToWorld(new(rect.Rect.Center, 0));
        return new(middle.X, middle.Y);
    }
}
