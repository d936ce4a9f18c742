/*
 * Describes one piece of land by formulas and turns them into a mesh and two pictures. Middle,
 * River and Hill give the outlines, and the two profiles give the heights across the shore and the
 * plateau's edge. Height reads the profiles at any point, while Land places their points as
 * corners through At and OnHill, so both sides must measure shares alike. Paint and Depth sample
 * the same area through Fill.
 */
namespace Tarvenor.Gallery.Shore;

/// <summary>A piece of green land with a river and a plateau, as the world map has them:
/// heights in tiles, ground paint and depth of the water as pictures.</summary>
static class Bank
{
    public const int Size = 32;
    public const float WaterHeight = 0.55f;
    const int PAINT = 2, DEPTH = 8, SIDES = 28;

    static readonly Color s_ground = Color.Hex("#9CC65B"), s_sunny = Color.Hex("#BDCF66");
    static readonly Paint
        s_grass = new(Color.White, Surface.Glow),           // the alpha of the colour is the share of ground paint
        s_beach = Color.Hex("#F0DCA4"), s_cliff = Color.Hex("#A97B4C");
    /// <summary>
    /// The second component is the z position, not a height.
    /// </summary>
    static readonly Vector2 s_hill = new(21, 19);

    /// <summary>Share of a tile from the high edge, the height there, and the paint down to the next:
    /// a lip of grass, a steep face, a beach that runs on under water.</summary>
    static readonly (float Share, float Height, Paint Paint)[]
        s_shore =
        [
            (0, 1, s_grass), (0.16f, 1, s_grass), (0.22f, 0.94f, s_cliff), (0.30f, 0.70f, s_beach),
            (0.58f, 0.52f, s_beach), (1, -0.1f, s_beach), (2.5f, -0.4f, s_beach),
        ],
        s_plateau = [(0, 1.5f, s_grass), (0.06f, 1.44f, s_cliff), (0.13f, 1.22f, s_cliff), (0.20f, 1, s_grass)];

    /// <summary>
    /// Land is the distance beyond the river's half width; below 1 the shore profile applies with
    /// share 1 - land. At land 0.5 the share is 0.5, between 0.30 and 0.58, which gives about 0.57,
    /// just above the water at 0.55.
    /// </summary>
    public static float Height(float x, float z)
    {
        float middle = Middle(z), land = MathF.Abs(x - middle) - River(z, x < middle);
        if (land < 1) return Along(s_shore, 1 - land);
        var way = new Vector2(x, z) - s_hill;
        return Along(s_plateau, way.Length() - Hill(MathF.Atan2(way.X, way.Y) * Maths.RadiansToDegrees));
    }

    public static Mesh Land()
    {
        var b = new MeshBuilder { Vary = 0.01f };
        foreach (bool left in new[] { true, false })
            for (int row = 0; row < Size * 2; row++)
            {
                float z0 = row / 2f, z1 = z0 + 0.5f;
                b.Face(s_grass, new(16, 0, z0), new(left ? 0 : Size, 1, z0), At(z0, left, 0), At(z1, left, 0), new(left ? 0 : Size, 1, z1));
                for (int i = 0; i + 1 < s_shore.Length; i++)
                    b.Face(s_shore[i].Paint, At(z0, left, i) - Vector3.UnitY * 9, At(z0, left, i), At(z0, left, i + 1), At(z1, left, i + 1), At(z1, left, i));
            }
        for (int side = 0; side < SIDES; side++)
        {
            b.Face(s_grass, default, new(s_hill.X, 1.5f, s_hill.Y), OnHill(side, 0), OnHill(side + 1, 0));
            for (int i = 0; i + 1 < s_plateau.Length; i++)
                b.Face(s_plateau[i].Paint, new(s_hill.X, 0, s_hill.Y), OnHill(side, i), OnHill(side + 1, i), OnHill(side + 1, i + 1), OnHill(side, i + 1));
        }
        return b.ToMesh("land");
    }

    public static Texture Paint() => Fill(PAINT, (x, z) =>
    {
        // The sunny colour starts to mix in once patch passes 0.5625 and reaches a share of 0.7 at
        // patch 1.
        float patch = Noise.At(x * 0.45f, z * 0.45f) * 0.65f + Noise.At(x * 1.3f + 9, z * 1.3f) * 0.35f;
        return Color.Lerp(s_ground * (0.9f + 0.2f * patch), s_sunny, patch * 1.6f - 0.9f) with { A = 1 };
    });

    /// <summary>
    /// Gives 0 at height 0.65, a little above the water line, and 1 at -0.4, the lowest point of
    /// the shore profile.
    /// </summary>
    public static Texture Depth() => Fill(DEPTH, (x, z) => Color.White * ((WaterHeight + 0.1f - Height(x, z)) / 1.05f));

    static Texture Fill(int perTile, Func<float, float, Color> paint)
    {
        int size = Size * perTile;
        var texture = new Texture(size, size);
        // Samples pixel centres, shifted half a tile so that whole coordinates fall on tile
        // centres. With 2 pixels per tile the first is at -0.25 and the last at 31.25.
        for (int i = 0; i < texture.Pixels.Length; i++) texture.Pixels[i] = paint((i % size + 0.5f) / perTile - 0.5f, (i / size + 0.5f) / perTile - 0.5f);
        return texture;
    }

    static float Middle(float z) => 10 + 2.5f * MathF.Sin(z * 0.25f);
    /// <summary>Half of the river's width.</summary>
    static float River(float z, bool left) => 2.2f + 0.9f * Noise.At(z * 0.8f, left ? 0 : 50);
    static float Hill(float angle) => 2.2f + 0.8f * Noise.At(MathF.Abs(angle) / 25, 3);

    static Vector3 At(float z, bool left, int point) =>
        new(Middle(z) + (River(z, left) + 1 - s_shore[point].Share) * (left ? -1 : 1), s_shore[point].Height, z);

    static Vector3 OnHill(int side, int point)
    {
        float angle = side * 360f / SIDES;
        // Folds the angle into the range that Atan2 gives in Height, because Hill uses its
        // absolute value. Side 21 is 270 degrees and becomes -90; unfolded, the mesh would get
        // another radius than Height.
        if (angle > 180) angle -= 360;
        var way = Ground.Polar(angle, Hill(angle) + s_plateau[point].Share, s_plateau[point].Height);
        return way + new Vector3(s_hill.X, 0, s_hill.Y);
    }

    /// <summary>
    /// Shares must rise strictly along a profile: the search relies on their order and the division
    /// on their difference. Outside the profile the nearest end pair is used, so the result there
    /// depends on how Maths.Lerp treats factors below 0 or above 1.
    /// </summary>
    static float Along((float Share, float Height, Paint Paint)[] profile, float share)
    {
        int next = 1;
        while (next < profile.Length - 1 && profile[next].Share < share) next++;
        var (a, b) = (profile[next - 1], profile[next]);
        return Maths.Lerp(a.Height, b.Height, (share - a.Share) / (b.Share - a.Share));
    }
}
