/*
 * Adds the paving, planting and lighting of the city to a mesh that Terraces is building. The
 * methods return no mesh of their own: each moves the given builder into a local frame with b.At
 * and adds shapes there, with z pointing away from the pyramid. Slab is shared with the rim paths
 * in Terraces and draws from the builder's Random on every call, so additional slabs change the
 * pattern of those that follow.
 */
using Tarvenor.Rules;

namespace Tarvenor.Content.Models.Island;

/// <summary>Paved paths with hedges and lamps, gardens, and the parade ground.</summary>
static class Ways
{
    /// <summary>About every third slab has the colour of old paving.</summary>
    public static Paint Slab(MeshBuilder b) => b.Random.Next() < 0.3f ? Paints.OldPaving : Paints.Paving;

    /// <summary>The path leads away from the pyramid.</summary>
    public static void Path(MeshBuilder b, float angle, float from, float to, float width, float height)
    {
        // Rows are about 1.3 long and then stretched to fit exactly: from 67.9 to 80.2 there are
        // nine rows of about 1.37. A span shorter than 1.3 gives no rows and no paving.
        int rows = (int)((to - from) / 1.3f);
        float row = (to - from) / rows, slab = width / 3;
        // The frame has its origin at the centre of the city, so z is simply the distance from
        // there. The slabs are 0.07 above the terrace to stay clear of the lawn.
        b.At(Shape.Place(angle, 0, height + 0.07f), () =>
        {
            for (int i = 0; i < rows; i++)
                for (int k = 0; k < 3; k++)
                {
                    float x = (k - 1.5f) * slab, z = from + i * row;
                    b.Face(Slab(b), new(0, -5, 0), new(x, 0, z), new(x + slab, 0, z), new(x + slab, 0, z + row), new(x, 0, z + row));
                }
        });
        // The count continues from one side to the other, so the lanterns are not always opposite
        // each other. With four places per side they stand at places 1 and 4 on the first and 3 on
        // the second.
        int turn = 0;
        foreach (int side in new[] { -1, 1 })
            for (float far = from + 1.5f; far < to - 1; far += 2.6f)
            {
                float x = side * (width / 2 + 0.55f);
                b.At(Shape.Place(angle, far, height),
                    turn++ % 3 == 0 ? () => Lantern(b, x) : () => b.Box(Paints.Hedge, x, 0, 0, 0.9f, 0.95f, 2.2f, 0.9f, 0.15f));
            }
    }

    static void Lantern(MeshBuilder b, float x)
    {
        b.Lathe(Paints.Wood, x, 0, 0, 5, (0.3f, 0), (0.16f, 0.4f), (0.14f, 3));
        b.Box(Paints.Window, x, 3, 0, 0.7f, 0.9f, 0.7f, 1.2f);
        b.Pyramid(Paints.Gold, x, 3.9f, 0, 1.1f, 0.5f);
    }

    /// <summary>A fountain surrounded by a hedge, at a position without stairs.</summary>
    public static void Garden(MeshBuilder b, float angle) => b.At(Shape.Place(angle, 94.5f, Shape.OuterHeight), () =>
    {
        b.Lathe(Paints.Paving, 0, 0, 0, 14, (4.9f, 0), (4.9f, 0.12f));
        // The profile rises outside, crosses the rim and descends inside, which makes a hollow
        // basin. The water begins at 0.55, just above the inner end at 0.5.
        b.Lathe(Paints.Coping, 0, 0, 0, 12, (2.9f, 0), (2.9f, 0.8f), (2.5f, 0.8f), (2.4f, 0.5f));
        b.Lathe(Paints.Water, 0, 0, 0, 12, (2.45f, 0.55f), (0.3f, 0.6f));
        b.Lathe(Paints.Coping, 0, 0, 0, 8, (0.5f, 0), (0.35f, 1.8f), (1.1f, 2.2f));
        b.Lathe(Paints.Gold, 0, 2.2f, 0, 8, (0.7f, 0), (0.5f, 0.7f), (0, 1));
        for (int i = 0; i < 8; i++)
            b.At(0, 0, 0, i * 45 + 22.5f, () =>
            {
                // Eight pieces of 2.4 at radius 4.3 leave openings of about a metre between them.
                b.Box(Paints.Hedge, 0, 0, 4.3f, 2.4f, 0.9f, 0.8f, 0.9f, 0.12f);
                b.Lathe(i % 2 == 0 ? Paints.Blossom : Paints.Yellow, 0, 0.85f, 4.3f, 5, (0.5f, 0), (0, 0.4f));
            });
    });

    public static void ParadeGround(MeshBuilder b) => b.At(Shape.Place(CitySlots.ParadeGround.Angle, CitySlots.ParadeGround.Radius, Shape.MiddleHeight), () =>
    {
        var red = Paint.Hex("#C9473E");
        b.Box(Paints.OldPaving, 0, -0.6f, 0, 20, 1, 19, 0.99f, 0.25f);
        // The arms are tested in order, so a distance of 3 matches neither the gold centre nor the
        // red ring and gets the pale paving. Gold is made plain here to keep its colour without
        // the metal surface.
        b.Floor((x, z) => MathF.Sqrt(x * x + z * z) switch
        {
            < 2 => Paints.Gold with { Surface = Surface.Plain },
            > 4 and < 5.4f => red,
            < 8.6f => Paint.Hex("#F3DCAE"),
            _ => Paint.Hex("#DDB67C"),
        }, 0.42f, 18.4f, 17.4f, 18);
        b.Box(Paints.Sandstone, 0, 0.4f, -7.2f, 12, 2.2f, 3.4f, 0.96f, 0.2f);
        b.Box(red, 0, 2.6f, -7.2f, 5, 0.3f, 3);
        b.Box(Paints.Coping, 0, 2.6f, -8, 2, 2.4f, 1, 0.8f, 0.15f);
        foreach (int side in new[] { -1, 1 })
            foreach (float z in new[] { -8f, 0, 8 })
            {
                b.Lathe(Paints.Wood, side * 8.6f, 0.4f, z, 5, (0.2f, 0), (0.14f, 6));
                b.Lathe(Paints.Gold, side * 8.6f, 6.4f, z, 5, (0.3f, 0), (0, 0.8f));
                b.Box(z == 0 ? Paints.Blue : red, side * 8.6f, 2.6f, z + 0.2f, 1.5f, 3.4f, 0.12f);
            }
    });
}
