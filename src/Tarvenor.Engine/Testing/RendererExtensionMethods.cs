namespace Tarvenor.Engine.Testing;

/// <summary>Visibility checks for tests and tools that play the game. They ignore objects that cover others.</summary>
public static class RendererExtensionMethods
{
    /// <summary>True if all corners of the element are on the screen. With `partial`, two of them are sufficient.</summary>
    public static bool IsVisible(this RectTransform element, bool partial = false)
    {
        var corners = new Vector3[4];
        element.WorldCorners(corners);
        var camera = Canvas.Above(element)?.PointerCamera;
        int seen = corners.Select(corner => Rects.WorldToScreen(corner, camera))
            .Count(point => point.X >= 0 && point.Y >= 0 && point.X <= Screen.Width && point.Y <= Screen.Height);
        return seen >= (partial ? 2 : corners.Length);
    }

    /// <summary>True if the bounding box of the renderer intersects the camera's frustum. By default, the object's own renderer is used.</summary>
    public static bool IsVisible(this Transform thing, Camera camera, Renderer? renderer = null) =>
        (renderer ?? thing.SceneObject.Get<Renderer>()) is { } drawn && camera.View().Sees(drawn.Bounds);
}
