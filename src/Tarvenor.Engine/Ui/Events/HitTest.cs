namespace Tarvenor.Engine;

/// Finds the elements of the user interface at a point of the screen.
static class HitTest
{
    static readonly Func<Canvas, bool> s_letsIn = Raycaster.LetsIn;

    /// Returns the front-most object that accepts the pointer, and the camera that renders its canvas.
    public static SceneObject? FrontMost(Vector2 screen, out Camera? camera)
    {
        var graphic = Canvases.FrontMost(screen, s_letsIn);
        camera = graphic?.Canvas?.PointerCamera;
        return graphic?.SceneObject;
    }

    /// Ignores the canvas's own graphics, but not those of canvases inside it.
    public static SceneObject? FrontMost(Vector2 screen, Canvas behind) =>
        Canvases.FrontMost(screen, canvas => canvas != behind && Raycaster.LetsIn(canvas))?.SceneObject;

    /// The centre in screen coordinates.
    public static Vector2 MiddleOf(RectTransform rect) =>
        Rects.WorldToScreen(rect.ToWorld(new(rect.Rect.Center, 0)), Canvas.Above(rect)?.PointerCamera);
}
