/*
 * Builds small independent meshes for the background and the sky: a cloud, a bird, a half sphere
 * and a far pyramid. Each method returns a new builder, so the caller may place or scale it
 * freely.
 */
namespace Tarvenor.Content.Models.Island;

/// <summary>Distant objects, and objects in the sky.</summary>
static class Distance
{
    public static MeshBuilder Cloud()
    {
        var b = new MeshBuilder(2) { Vary = 0.015f };
        foreach (var (x, z, r) in new[] { (0f, 0f, 1f), (1.1f, 0.2f, 0.72f), (-1.1f, -0.1f, 0.78f), (2, 0, 0.42f), (-2, 0.1f, 0.5f), (0.5f, 0.6f, 0.7f) })
            b.Lathe(Paint.Hex("#FFFFFF"), x, -0.1f, z, 9, (r * 0.8f, 0), (r, r * 0.25f), (r * 0.75f, r * 0.62f), (r * 0.3f, r * 0.85f), (0, r * 0.88f));
        return b;
    }

    public static MeshBuilder Bird()
    {
        var b = new MeshBuilder();
        foreach (int side in new[] { -1, 1 })
        {
            b.Sheet(Paint.Hex("#FFFFFF"), true, new(0, 0, 0.5f), new(0, 0, -0.5f), new(side * 0.9f, 0.45f, -0.1f));
            // The outer wing reuses the tip of the inner one, (side * 0.9, 0.45, -0.1), so the
            // wing bends there without a gap.
            b.Sheet(Paint.Hex("#DDE4EE"), true, new(0, 0, -0.3f), new(side * 0.9f, 0.45f, -0.1f), new(side * 1.8f, 0.2f, -0.5f));
        }
        return b;
    }

    /// <summary>The upper half of a unit sphere, for shields.</summary>
    public static MeshBuilder Dome()
    {
        const int rings = 12, sides = 48;
        var b = new MeshBuilder { Vary = 0 };
        // The angles go from 0° to 82.5° in steps of 7.5°. The pole is added below as exactly (0,
        // 1), because the float cosine of 90° is not exactly zero.
        var angles = Enumerable.Range(0, rings).Select(ring => ring * MathF.PI / 2 / rings);
        b.Lathe(Paint.Hex("#FFFFFF"), 0, 0, 0, sides, [.. angles.Select(angle => (MathF.Cos(angle), MathF.Sin(angle))), (0, 1)]);
        return b;
    }

    public static MeshBuilder FarPyramid()
    {
        var b = new MeshBuilder();
        b.Pyramid(Paint.Hex("#D9A868"), 0, 0, 0, 56, 38);
        return b;
    }
}
