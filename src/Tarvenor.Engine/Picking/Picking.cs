/*
 * Finds the nearest hit by asking each enabled collider in turn, with the range shrinking as hits
 * are found.
 */
namespace Tarvenor.Engine;

/// <summary>Raycasts against the scene's colliders.</summary>
public static class Picking
{
    /// <summary>Finds the nearest enabled collider on the given layers. The distance may be infinite.</summary>
    public static bool Cast(Ray ray, float maxDistance, out Hit hit, int layers = Layers.All) => Cast(ray, maxDistance, out hit, layers, null);

    internal static bool Cast(Ray ray, float maxDistance, out Hit hit, int layers, SceneObject? except)
    {
        // `SphereCollider` relies on a direction of length 1, and it makes distances world units.
        ray = ray with { Direction = Maths.Normalize(ray.Direction) };
        Collider? nearest = null;
        foreach (var collider in Collider.All)
        {
            if ((Layers.Bit(collider.SceneObject.Layer) & layers) == 0 || collider.SceneObject == except) continue;
            if (!collider.Meets(ray, out float distance) || distance > maxDistance) continue;
            (nearest, maxDistance) = (collider, distance);
        }
        hit = nearest == null ? default : new(nearest, ray.At(maxDistance), maxDistance);
        return nearest != null;
    }
}
