/*
 * Provides extension methods that add small finished objects to a mesh under construction. Each
 * one appends shapes to the caller's MeshBuilder, in the frame that is active at the time, and
 * returns nothing. Bush and Crates also draw from the builder's Random, so adding one changes
 * later random details of the same mesh.
 */
namespace Tarvenor.Content.Models;

/// <summary>Small decorative objects around buildings. They are the same in every look.</summary>
static class Props
{
    public static void Bush(this MeshBuilder b, float x, float z, float radius, float y = 0.45f) =>
        b.Lathe(Paints.Leaf.Mixed(Paints.DeepLeaf, b.Random.Next()), x, y, z, 6, (radius * 0.7f, 0),
            (radius, radius * 0.6f), (radius * 0.5f, radius * 1.3f), (0, radius * 1.45f));

    /// <summary>A pole with a waving flag.</summary>
    public static void Banner(this MeshBuilder b, float x, float y, float z, float height, Paint cloth)
    {
        b.Lathe(Paints.Wood, x, y, z, 5, (0.16f, 0), (0.11f, height));
        b.Lathe(Paints.Gold, x, y + height, z, 5, (0.25f, 0), (0, 0.7f));
        const float LENGTH = 0.85f;
        for (int i = 0; i < 3; i++)
        {
            // The wave at the end of a piece is the one the next piece starts with, so the cloth
            // has no tears. It is zero at the pole. The slack narrows the flag from 1.6 at the
            // pole to 0.9 at its free end.
            float left = i * LENGTH, slack = 0.12f * i, wave = 0.22f * MathF.Sin(i * 1.8f), next = 0.22f * MathF.Sin((i + 1) * 1.8f);
            b.Sheet(cloth, false,
                new(x + left, y + height - 0.2f - slack, z + wave), new(x + left + LENGTH, y + height - 0.32f - slack, z + next),
                new(x + left + LENGTH, y + height - 1.7f + slack, z + next), new(x + left, y + height - 1.8f + slack, z + wave));
        }
    }

    public static void Brazier(this MeshBuilder b, float x, float y, float z, float size = 1) => b.At(x, y, z, 0, () =>
    {
        b.Lathe(Paints.Bronze, 0, 0, 0, 6, (0.5f, 0), (0.2f, 0.3f), (0.2f, 1.1f), (0.7f, 1.6f));
        // The flame starts 0.1 below the edge of the bowl, so no gap shows between them.
        b.Lathe(Paints.Flame, 0, 1.5f, 0, 5, (0.5f, 0), (0.42f, 0.5f), (0, 1.5f));
    }, size);

    /// <summary>A striped awning on two poles.</summary>
    public static void Awning(this MeshBuilder b, float x, float y, float z, float width, float depth, Paint cloth, float turn = 0) => b.At(x, y, z, turn, () =>
    {
        // Stripes are at least 0.9 wide and stretched to fill the width: 4 gives four stripes of
        // 1. Below 0.9 there is no cloth, only the poles.
        int stripes = (int)(width / 0.9f);
        float front = depth / 2;
        for (int i = 0; i < stripes; i++)
        {
            float left = -width / 2 + width * i / stripes, right = left + width / stripes;
            var paint = i % 2 == 0 ? cloth : Paints.White;
            b.Sheet(paint, false, new(left, 3.2f, -front), new(right, 3.2f, -front), new(right, 2.5f, front), new(left, 2.5f, front));
            // A triangle hangs from the front edge of each stripe and forms the pointed border.
            b.Sheet(paint, false, new(left, 2.5f, front), new(right, 2.5f, front), new((left + right) / 2, 1.95f, front + 0.05f));
        }
        foreach (float pole in new[] { -width / 2 + 0.1f, width / 2 - 0.1f }) b.Lathe(Paints.Wood, pole, 0, front - 0.1f, 4, (0.14f, 0), (0.14f, 2.5f));
    });

    /// <summary>Stacks the crates in layers of two.</summary>
    public static void Crates(this MeshBuilder b, float x, float z, int count)
    {
        for (int i = 0; i < count; i++)
            b.At(x + i % 2 * 1.5f, i / 2 * 1.1f, z + b.Random.Range(-0.2f, 0.2f), b.Random.Range(-20f, 20),
                () => b.Box(i % 3 == 0 ? Paints.Plank : Paints.Crate, 0, 0, 0, 1.25f, 1.1f, 1.25f, 1, 0.1f));
    }

    public static void Jar(this MeshBuilder b, float x, float z, Paint paint, float size = 1) =>
        b.Lathe(paint, x, 0, z, 7, (0.3f * size, 0), (0.62f * size, 0.6f * size), (0.55f * size, size),
            (0.25f * size, 1.35f * size), (0.38f * size, 1.55f * size));

    /// <summary>A round shield that faces forward.</summary>
    public static void Disc(this MeshBuilder b, Paint paint, float x, float y, float z, float radius) =>
        b.At(Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateTranslation(x, y, z), () =>
            b.Lathe(paint, 0, 0, 0, 12, (radius, 0), (radius, 0.3f), (radius * 0.8f, 0.5f), (radius * 0.7f, 0.35f), (radius * 0.3f, 0.4f), (0, 0.75f)));

    public static void Dome(this MeshBuilder b, Paint paint, float x, float y, float z, float radius, int sides = 10)
    {
        b.Lathe(paint, x, y, z, sides, (radius * 1.06f, 0), (radius, radius * 0.3f), (radius * 0.8f, radius * 0.66f),
            (radius * 0.45f, radius * 0.92f), (0, radius * 1.04f));
        // The ornament starts 0.1 below the height of the radius while the dome reaches 1.04 times
        // the radius, so its foot is hidden inside. Its size does not depend on the dome.
        b.Lathe(Paints.Gold, x, y + radius, z, 6, (0.22f, -0.1f), (0.42f, 0.35f), (0, 1.5f));
    }

    /// <summary>
    /// A box whose top is scaled to zero, so the four sides meet in a point.
    /// </summary>
    public static void Pyramid(this MeshBuilder b, Paint paint, float x, float y, float z, float width, float height) =>
        b.Box(paint, x, y, z, width, height, width, 0);
}
