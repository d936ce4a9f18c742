namespace Tarvenor.Core;

/// <summary>Puts things into their places.</summary>
public static class VexelExtensions
{
    /// <summary>What is seen at a pixel of the window, as deep in the picture as the target.</summary>
    public static Vector3 ScreenpointToWorldPoint(this Camera camera, Vector2 screenPoint, Vector3 target)
    {
        var ray = camera.ScreenPointToRayResolutionInvariant(screenPoint);
        var forward = camera.Transform.Forward;
        return ray.Origin + ray.Direction * (Vector3.Dot(target - ray.Origin, forward) / Vector3.Dot(ray.Direction, forward));
    }

    /// <summary>At the origin of the new parent and turned as that is. Unless its scale is reset, it keeps its size in the world.</summary>
    public static void ReparentAndReset(this Transform transform, Transform? parent, bool resetScale)
    {
        transform.SetParent(parent);
        (transform.LocalRotation, transform.LocalPosition) = (Quaternion.Identity, Vector3.Zero);
        if (resetScale) transform.LocalScale = Vector3.One;
    }
}
