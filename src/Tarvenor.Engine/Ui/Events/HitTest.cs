namespace Tarvenor.Engine;

/// Finds what lies under a point of the screen.
static class HitTest
{
    static readonly Func<Canvas, bool> s_letsIn = Raycaster.LetsIn;

    /// The front-most object that takes the pointer there, and the camera through which it is seen.
    public static SceneObject? FrontMost(Vector2 screen, out Camera? camera)
    {
        var graphic = Canvases.FrontMost(screen, s_letsIn);
        camera = graphic?.Canvas?.PointerCamera;
        return graphic?.SceneObject;
    }

    /// On the screen.
    public static Vector2 MiddleOf(RectTransform rect) =>
        Rects.WorldToScreen(rect.ToWorld(new(rect.Rect.Center, 0)), Canvas.Above(rect)?.PointerCamera);
}
