/*
 * Builds the vault as one mesh: a tiled floor, a curved wall of blocks, a cage of bars and two
 * lanterns. Make draws it all into a separate builder, which AddShaded lifts, bakes and adds back
 * at its true height. Angles are in degrees with 0 at the front, where both wall and cage are left
 * open.
 */
namespace Tarvenor.Content.Models.Stages;

/// <summary>The dark vault for captive guardians. The centre of its grate is at the origin.</summary>
static class CageCellar
{
    const int BARS = 22;
    /// <summary>
    /// The drum of the grate starts at FLOOR − 0.2 and is 0.6 high, so its top lies at y = 0.
    /// </summary>
    const float FLOOR = -0.4f, WALL = 9.5f, CAGE = 5.4f, DOOR = 56;

    static readonly Paint
        s_stone = Paint.Hex("#3E5A58"), s_damp = Paint.Hex("#2B4346"), s_iron = Paint.Hex("#5F7470", Surface.Metal), s_moss = Paint.Hex("#4E7A4A"),
        s_light = Paint.Hex("#7BFFB0", Surface.Glow);

    public static MeshBuilder Make()
    {
        var b = new MeshBuilder();
        // Parts must go to `cellar`, since what is added to `b` is not baked here. They must stay
        // above −1.2, the depth by which AddShaded lifts them; the lowest, the base of the floor,
        // is at −0.7.
        b.AddShaded(new(11), cellar =>
        {
            Floor(cellar);
            Wall(cellar);
            cellar.Lathe(s_damp, 0, FLOOR - 0.2f, 0, 24, (2.6f, 0), (2.5f, 0.6f));
            cellar.Lathe(s_iron, 0, FLOOR + 0.24f, 0, 24, (2.58f, 0), (2.56f, 0.08f));
            for (int i = 0; i < BARS; i++) Bar(cellar, i * 360f / BARS);
            foreach (float angle in new[] { -140f, 140 }) Lantern(cellar, angle);
        });
        return b;
    }

    static void Floor(MeshBuilder b)
    {
        b.Lathe(s_damp.Shaded(0.6f), 0, FLOOR - 0.3f, 0, 24, (11, 0), (11, 0.2f));
        for (int ring = 0; ring < 7; ring++)
        {
            float inner = 2.3f + ring * 1.1f, outer = inner + 1.1f;
            int slabs = 18 + ring * 5;
            for (int i = 0; i < slabs; i++)
            {
                // Odd rings are turned by half a slab. A slab sinks by at most 0.05, which keeps
                // it above the base, whose top is 0.1 below FLOOR.
                float from = (i + ring % 2 * 0.5f) * 360 / slabs, to = from + 360f / slabs, high = FLOOR - b.Random.Range(0, 0.05f);
                var paint = b.Random.Range(0, 1f) > 0.88f ? s_moss.Mixed(s_damp, 0.5f) : s_stone.Mixed(s_damp, b.Random.Range(0, 0.9f));
                b.Face(paint, new(0, FLOOR - 1, 0), Ground.Polar(from, inner, high), Ground.Polar(to, inner, high),
                    Ground.Polar(to, outer, high), Ground.Polar(from, outer, high));
            }
        }
    }

    /// <summary>The wall behind the cage, with rows of blocks.</summary>
    static void Wall(MeshBuilder b)
    {
        const int rows = 9, blocks = 26;
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < blocks; i++)
            {
                float angle = (i + row % 2 * 0.5f) * 360 / blocks;
                // Leaves out the blocks within 50° of the front, so that angles from 50 to 310
                // remain.
                if (MathF.Abs(angle - 180) > 130) continue;
                var foot = Ground.Polar(angle, WALL + b.Random.Range(0, 0.25f), FLOOR + row * 1.05f);
                b.At(foot.X, foot.Y, foot.Z, angle, () => b.Box(s_stone.Mixed(s_damp, b.Random.Range(0.2f, 1)), 0, 0, 0, 2.32f, 1, 0.8f, cut: 0.08f));
            }
    }

    /// <summary>There are no bars at the front, so that the captive is not covered.</summary>
    static void Bar(MeshBuilder b, float angle)
    {
        // The bars are 16.4° apart, so those with index 4 (65.5°) to 18 (294.5°) remain.
        if (angle < DOOR || angle > 360 - DOOR) return;
        Vector3 foot = Ground.Polar(angle, CAGE, FLOOR), knee = Ground.Polar(angle, CAGE, 5), neck = Ground.Polar(angle, CAGE * 0.5f, 7.4f);
        b.Beam(s_iron, foot, knee, 0.16f);
        b.Beam(s_iron, knee, neck, 0.16f);
        b.Beam(s_iron, Ground.Polar(angle, CAGE, 2.6f), Ground.Polar(angle + 360f / BARS, CAGE, 2.6f), 0.12f);
    }

    static void Lantern(MeshBuilder b, float angle)
    {
        var place = Ground.Polar(angle, 7.4f, 4.3f);
        b.Beam(s_iron, place, place with { Y = 9 }, 0.07f);
        b.Lathe(s_iron, place.X, place.Y - 0.1f, place.Z, 6, (0.4f, 0), (0.16f, 0.34f));
        b.Lathe(s_light, place.X, place.Y - 0.75f, place.Z, 6, (0.16f, 0), (0.3f, 0.32f), (0.2f, 0.66f));
    }
}
