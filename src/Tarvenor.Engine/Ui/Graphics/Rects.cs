namespace Tarvenor.Engine;

/// Turns points of the screen into points of rectangles, and back.
public static class Rects
{
    /// The point of the rectangle's plane below a pixel, in its own space. False on a miss. Without a camera, the one of the user interface is
    /// meant, which sees one unit of the world as one unit of its canvases.
    public static bool ScreenToLocal(RectTransform rect, Vector2 screen, Camera? camera, out Vector2 local)
    {
        bool hit = ScreenToWorld(rect, screen, camera, out var world);
        var own = rect.ToLocal(world);
        local = hit ? new(own.X, own.Y) : Vector2.Zero;
        return hit;
    }

    public static bool ScreenToWorld(RectTransform rect, Vector2 screen, Camera? camera, out Vector3 world)
    {
        if (!camera.Exists())
        {
            var middle = new Vector2(Screen.Width, Screen.Height) / 2;
            world = new((screen - middle) * (Canvas.WorldHeight / Screen.Height), rect.Position.Z);
            return true;
        }
        var ray = camera!.ScreenRay(screen);
        bool hit = ray.Meets(new Plane(rect.Forward, rect.Position), out float t);
        world = ray.At(t);
        return hit;
    }

    public static Vector2 WorldToScreen(Vector3 world, Camera? camera)
    {
        if (!camera.Exists()) return new Vector2(Screen.Width, Screen.Height) / 2 + new Vector2(world.X, world.Y) * (Screen.Height / Canvas.WorldHeight);
        var at = camera!.ToScreen(world);
        return new(at.X, at.Y);
    }

    public static bool Contains(RectTransform rect, Vector2 screen, Camera? camera) =>
        ScreenToLocal(rect, screen, camera, out var local) && rect.Rect.Contains(local);
}
