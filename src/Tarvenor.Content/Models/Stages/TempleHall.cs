/*
 * Builds the hall and, separately, the ring that lies on its dais. Make adds the landscape
 * directly, and draws the floor, dais, columns, beams and braziers into a second builder, which
 * AddShaded bakes. Heights are matched by hand across the methods: the dais ends at y = 0, its
 * pattern and the ring lie just above it, and the beams start where the columns end. A change to
 * one of them must be carried over to the others.
 */
namespace Tarvenor.Content.Models.Stages;

/// <summary>The circular hall in which guardians are displayed, with an open view of the night. The centre of its dais is at the origin.</summary>
static class TempleHall
{
    const float FLOOR = -0.5f, COLUMNS = 8.6f;

    static readonly Paint
        s_stone = Paint.Hex("#9C8290"), s_shade = Paint.Hex("#564A78"), s_slab = Paint.Hex("#62527E"), s_teal = Paint.Hex("#178F93"),
        s_far = Paint.Hex("#3C4488"), s_moon = Paint.Hex("#FFF0D8", Surface.Glow);
    /// <summary>
    /// The brazier with positive X. The other one is its mirror image, which both Brazier and
    /// Warmed rely on.
    /// </summary>
    static readonly Vector3 s_fire = new(2.95f, FLOOR, -1.7f);

    public static MeshBuilder Make()
    {
        var b = new MeshBuilder();
        // Stays out of the baked part, because it reaches down to y = −4, while AddShaded lifts by
        // only 1.2.
        Land(b);
        b.AddShaded(new(5), hall =>
        {
            Floor(hall);
            Dais(hall);
            foreach (float angle in new[] { -152f, -124, -96, 96, 124, 152 }) Column(hall, angle, isBroken: angle == 124);
            foreach (int side in new[] { -1, 1 })
            {
                Beam(hall, side);
                Brazier(hall, side);
            }
        });
        return b;
    }

    /// <summary>The glowing ring around the guardian's feet. It has the tint of its renderer.</summary>
    public static MeshBuilder Ring()
    {
        const int parts = 40;
        var b = new MeshBuilder { Vary = 0 };
        for (int i = 0; i < parts; i++)
        {
            float from = i * 360f / parts, to = (i + 1) * 360f / parts;
            // Lies 0.02 above the top of the dais and 0.01 above the pattern that Dais draws
            // there, so that no two of these surfaces coincide.
            b.Sheet(Color.White, litFromAbove: true,
                Ground.Polar(from, 1.94f, 0.02f), Ground.Polar(to, 1.94f, 0.02f), Ground.Polar(to, 2.08f, 0.02f), Ground.Polar(from, 2.08f, 0.02f));
        }
        return b;
    }

    /// <summary>The pyramids, the dark landscape and the moon.</summary>
    static void Land(MeshBuilder b)
    {
        b.Box(Paint.Hex("#2A2F63"), 0, -4, -60, 260, 3.2f, 90);
        // Ends at FLOOR − 0.02, just below the slabs, so that the two surfaces do not flicker
        // against each other.
        b.Lathe(s_slab, 0, FLOOR - 3, 0, 28, (12, 0), (10.2f, 2.98f));
        foreach (var (x, z, width, height) in new[] { (-17f, -80f, 24f, 15f), (2f, -95f, 34f, 22f), (25f, -84f, 18f, 10f) })
            b.At(x, -3, z, 32, () => b.Box(s_far, 0, 0, 0, width, height, width, taper: 0.01f));
        Moon(b, new(-14.5f, 14.5f, -98), 4.6f);
    }

    /// <summary>A crescent that faces the hall.</summary>
    static void Moon(MeshBuilder b, Vector3 middle, float radius)
    {
        const int parts = 14;
        for (int i = 0; i < parts; i++) b.Sheet(s_moon, litFromAbove: false, Rim(i, 1), Rim(i + 1, 1), Rim(i + 1, 0), Rim(i, 0));

        Vector3 Rim(int i, float outside)
        {
            // The outer rim is half a circle, the inner one half an ellipse with 0.42 of its
            // width. At both ends the sine is about 0, so the rims meet in the tips; at i = 7 they
            // are 4.6 and 1.93 from the middle. Without the cast, the integer division would give
            // 0 for each i below 14.
            var (sin, cos) = MathF.SinCos((i / (float)parts * 180) * Maths.DegreesToRadians);
            return middle + new Vector3(sin * radius * (outside > 0 ? 1 : 0.42f), cos * radius, 0);
        }
    }

    /// <summary>Circular rows of slabs, with warmer colours near the fires.</summary>
    static void Floor(MeshBuilder b)
    {
        for (int ring = 0; ring < 8; ring++)
        {
            float inner = 2.4f + ring * 0.95f, outer = inner + 0.95f;
            int slabs = 22 + ring * 6;
            for (int i = 0; i < slabs; i++)
            {
                float from = (i + ring % 2 * 0.5f) * 360 / slabs, to = from + 360f / slabs;
                // Ring 2 is a teal band. Elsewhere the share of the shade grows outwards, up to
                // 0.6 + 7 × 0.05 = 0.95 in the last ring.
                var paint = ring == 2 ? s_teal.Mixed(s_stone, 0.25f) : s_slab.Mixed(s_shade, b.Random.Range(0, 0.6f) + ring * 0.05f);
                b.Face(Warmed(paint, Ground.Polar((from + to) / 2, (inner + outer) / 2, FLOOR)), new(0, FLOOR - 1, 0),
                    Ground.Polar(from, inner, FLOOR), Ground.Polar(to, inner, FLOOR), Ground.Polar(to, outer, FLOOR), Ground.Polar(from, outer, FLOOR));
            }
        }
    }

    static Paint Warmed(Paint paint, Vector3 at)
    {
        // Folding X to the positive side lets one position stand for both fires.
        float distance = Vector3.Distance(at with { X = MathF.Abs(at.X) }, s_fire);
        // The share of orange stays at 0.55 up to a distance of about 0.9, is 0.31 at 2 and
        // reaches 0 at about 3.4.
        return paint.Mixed(Paint.Hex("#FFB060"), Math.Clamp(0.75f - distance * 0.22f, 0, 0.55f));
    }

    static void Dais(MeshBuilder b)
    {
        b.Lathe(s_stone.Mixed(s_shade, 0.3f), 0, FLOOR - 0.3f, 0, 28, (2.72f, 0), (2.66f, 0.52f));
        b.Lathe(Paints.Gold, 0, FLOOR + 0.1f, 0, 28, (2.7f, 0), (2.7f, 0.08f));
        b.Lathe(s_stone, 0, FLOOR, 0, 28, (2.3f, 0), (2.26f, 0.5f));
        b.Lathe(s_teal, 0, FLOOR + 0.3f, 0, 28, (2.31f, 0), (2.3f, 0.12f));
        for (int i = 0; i < 7; i++)
            b.Sheet(s_stone.Mixed(s_shade, 0.5f), litFromAbove: true,
                Ground.Polar(i * 360f / 7, 0.9f, 0.01f), Ground.Polar(i * 360f / 7 + 7, 1.75f, 0.01f), Ground.Polar(i * 360f / 7 - 7, 1.75f, 0.01f));
    }

    static void Column(MeshBuilder b, float angle, bool isBroken)
    {
        var foot = Ground.Polar(angle, COLUMNS, FLOOR);
        b.At(foot.X, foot.Y, foot.Z, angle, () =>
        {
            b.Box(s_shade, 0, 0, 0, 1.5f, 0.4f, 1.5f, taper: 0.92f);
            b.Lathe(s_stone, 0, 0.4f, 0, 10, (0.56f, 0), (0.5f, isBroken ? 2.6f : 4.9f));
            b.Lathe(Paints.Gold, 0, 0.9f, 0, 10, (0.6f, 0), (0.59f, 0.16f));
            // A broken shaft ends at 0.4 + 2.6 = 3 and carries nothing. A whole one gets a capital
            // and a plate that ends at 5.75 + 0.32 = 6.07, the height at which Beam is placed.
            if (isBroken) return;
            b.Lathe(s_teal, 0, 5, 0, 10, (0.5f, 0), (0.62f, 0.4f), (0.86f, 0.75f));
            b.Box(s_stone, 0, 5.75f, 0, 1.7f, 0.32f, 1.7f);
        });
    }

    /// <summary>Rests on the columns of one side.</summary>
    static void Beam(MeshBuilder b, int side) => b.At(side * 7.4f, FLOOR + 6.07f, -4.4f, side * 40, () =>
    {
        b.Box(s_stone, 0, 0, 0, 0.95f, 0.7f, 5.4f);
        b.Box(s_teal, 0, 0.18f, 0, 1, 0.3f, 5.44f);
        b.Box(s_stone, 0, 0.7f, 0, 1.3f, 0.22f, 5.7f);
    });

    /// <summary>The flames are a particle system.</summary>
    static void Brazier(MeshBuilder b, int side) => b.At(side * s_fire.X, FLOOR, s_fire.Z, 0, () =>
    {
        // The bowl ends at a height of 1.5, which is where the embers start.
        b.Lathe(s_shade, 0, 0, 0, 8, (0.42f, 0), (0.2f, 0.25f), (0.14f, 1.1f), (0.5f, 1.45f), (0.46f, 1.5f));
        b.Lathe(Paints.Gold, 0, 1.4f, 0, 8, (0.52f, 0), (0.53f, 0.1f));
        b.Lathe(Paints.Ember, 0, 1.5f, 0, 8, (0.42f, 0), (0.3f, 0.12f));
    });
}
