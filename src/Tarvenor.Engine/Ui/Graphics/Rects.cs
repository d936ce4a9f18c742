namespace Tarvenor.Engine;

/// <summary>Converts points between the screen and rectangles.</summary>
public static class Rects
{
    /// <summary>Returns the point below a pixel on the rectangle's plane, in the rectangle's space. Returns false if the camera's ray does not hit the plane.
    /// Without a camera, that of the user interface is used, for which a world unit equals a canvas unit.</summary>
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
