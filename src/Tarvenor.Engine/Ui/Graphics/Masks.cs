/*
 * Walks from an object up through its parents and rejects the point at the first active mask that
 * does not contain it. The object's own masks count too, and a ShapeMask without a Graphic blocks
 * nothing.
 */
namespace Tarvenor.Engine;

/// <summary>Hit tests for masks, so that hidden parts do not react to the pointer.</summary>
static class Masks
{
    public static bool LetThrough(Transform t, Vector2 screen, Camera? camera)
    {
        for (; t != null; t = t.Parent!)
        {
            var o = t.SceneObject;
            if ((o.Carries & Carries.Mask) != 0 && !Covers(o, screen, camera)) return false;
            // Masks above such a canvas do not apply, but those on its own object were tested
            // already.
            if (t.IsFrame && o.Get<Canvas>() is { OverrideSorting: true }) return true;
        }
        return true;
    }

    static bool Covers(SceneObject o, Vector2 screen, Camera? camera)
    {
        for (int i = 0; i < o.Count; i++)
        {
            if (!o.Components[i].IsActiveAndEnabled) continue;
            if (o.Components[i] is RectMask && !Rects.Contains(o.Rect!, screen, camera)) return false;
            if (o.Components[i] is ShapeMask && o.Get<Graphic>() is { } shape && !shape.HitTest(screen, camera)) return false;
        }
        return true;
    }
}
