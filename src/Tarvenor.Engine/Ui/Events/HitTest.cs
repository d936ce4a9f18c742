namespace Tarvenor.Engine;

/// <summary>Finds the elements of the user interface at a point of the screen.</summary>
static class HitTest
{
    static readonly Func<Canvas, bool> s_letsIn = Raycaster.LetsIn;

    /// <summary>Returns the front-most object that accepts the pointer, and the camera that renders its canvas.</summary>
    public static SceneObject? FrontMost(Vector2 screen, out Camera? camera)
    {
        var graphic = Canvases.FrontMost(screen, s_letsIn);
        camera = graphic?.Canvas?.PointerCamera;
        return graphic?.SceneObject;
    }

    /// <summary>Ignores the canvas's own graphics, but not those of canvases inside it.</summary>
    public static SceneObject? FrontMost(Vector2 screen, Canvas behind) =>
        Canvases.FrontMost(screen, canvas => canvas != behind && Raycaster.LetsIn(canvas))?.SceneObject;

    /// <summary>The centre in screen coordinates.</summary>
    public static Vector2 MiddleOf(RectTransform rect) =>
        Rects.WorldToScreen(rect.ToWorld(new(rect.Rect.Center, 0)), Canvas.Above(rect)?.PointerCamera);
}
