namespace Tarvenor.Engine.Testing;

/// Whether something is in sight, for tests and tools that play the game. Whatever covers it does not count.
public static class RendererExtensionMethods
{
    /// True if all corners of a control are on the screen. With `partial` two of them are enough.
    public static bool IsVisible(this RectTransform element, bool partial = false)
    {
        var corners = new Vector3[4];
        element.WorldCorners(corners);
        var camera = Canvas.Above(element)?.PointerCamera;
        int seen = corners.Select(corner => Rects.WorldToScreen(corner, camera))
            .Count(point => point.X >= 0 && point.Y >= 0 && point.X <= Screen.Width && point.Y <= Screen.Height);
        return seen >= (partial ? 2 : corners.Length);
    }

    /// True if the box around what is drawn meets the camera's view. Without a renderer, the object's own one counts.
    public static bool IsVisible(this Transform thing, Camera camera, Renderer? renderer = null) =>
        (renderer ?? thing.SceneObject.Get<Renderer>()) is { } drawn && camera.View().Sees(drawn.Bounds);
}
