/*
 * Builds a mesh for every kind of doodad from simple solids. All goes through the kinds, creates a
 * MeshBuilder for each and runs the matching action from s_models on it. Many kinds share a shape,
 * such as Crowns or Rocks, and differ in colour and proportions; the others have a method of their
 * own. The shapes add to the builder they are given, and take random values from it, so the order
 * of these calls affects the result.
 */
using Tarvenor.WorldMap.Views;
using static Tarvenor.WorldMap.Views.WmDoodadKind;

namespace Tarvenor.Content.Maps;

/// <summary>The meshes of doodads. Each is a group that fills its tile, with its base at the origin.
/// Floating ones are positioned relative to the river bed.</summary>
static class DoodadModels
{
    const float Afloat = WmGroundAssets.WATER_LEVEL;

    static readonly Paint s_wood = Paint.Hex("#8A5A36"), s_stone = Paint.Hex("#EBD3A0"), s_darkStone = Paint.Hex("#C9A872");
    /// <summary>Three positions in a tile, each with a relative size.</summary>
    static readonly (float X, float Z, float Size)[] s_trio = [(-0.18f, 0.14f, 1), (0.2f, 0.09f, 0.8f), (0.02f, -0.2f, 0.7f)];

    /// <summary>
    /// All looks up every value of WmDoodadKind here, so a new kind without an entry makes it
    /// throw.
    /// </summary>
    static readonly Dictionary<WmDoodadKind, Action<MeshBuilder>> s_models = new()
    {
        [Trees] = b => b.Crowns("#62B04A"),
        [DarkTrees] = b => b.Crowns("#4A9F4A"),
        [GoldenTrees] = b => b.Crowns("#86BC42"),
        [Thicket] = b => b.Clumps("#5DAA48", width: 0.21f, height: 0.19f),
        [Bushes] = b => b.Clumps("#7ABB4B", width: 0.13f, height: 0.11f),
        [GreyRocks] = b => b.Rocks("#B9B4A4"),
        [Flowers] = FlowerBed,
        [Ruins] = Colonnade,
        [Palms] = b => b.PalmTrees("#5CAF47", count: 3),
        [LonePalm] = b => b.PalmTrees("#6DB548", count: 1),
        [SandRocks] = b => b.Rocks("#D9A367"),
        [Scrub] = b => b.FernBed("#A9AE55", 0.15f),
        [Obelisk] = Needle,
        [JungleTrees] = b => b.Crowns("#3A9150", flatness: 0.7f, trunk: 2.1f),
        [JunglePalms] = b => b.PalmTrees("#8CCB4A", count: 3),
        [Ferns] = b => b.FernBed("#2F8A58", 0.24f),
        [MossRocks] = b => b.Rocks("#8D9C7C"),
        [Pines] = b => b.Conifers(1),
        [YoungPines] = b => b.Conifers(0.55f),
        [IceRocks] = b => b.Rocks("#A9BED6"),
        [Drifts] = b => b.Clumps("#E2EDF7", width: 0.19f, height: 0.08f),
        [Spikes] = b => b.Shards(Paint.Hex("#55454C"), Paint.Hex("#FF8A3C", Surface.Glow)),
        [DeadTrees] = Snags,
        [BlackRocks] = b => b.Rocks("#5A4B52"),
        [Embers] = Vents,
        [BlossomTrees] = b => b.Crowns("#EE9ED0"),
        [Crystals] = b => b.Shards(Paint.Hex("#8FD8F5"), Paint.Hex("#7C63B0")),
        [VioletRocks] = b => b.Rocks("#9C88C8"),
        [VioletBushes] = b => b.Clumps("#B98AE0", width: 0.13f, height: 0.11f),
        [Lotus] = LotusBed,
        [Floes] = IceFloes,
        [Boat] = Sailboat,
    };

    public static IEnumerable<(string Path, MeshBuilder Mesh)> All() => Enum.GetValues<WmDoodadKind>().Select(kind =>
    {
        // The seed depends on the kind alone, so a mesh comes out the same in each run.
        // Renumbering the enum changes the random shades and angles.
        var b = new MeshBuilder(seed: (int)kind + 1);
        s_models[kind](b);
        return (WmGroundAssets.Doodad(kind), b);
    });

    static void Crowns(this MeshBuilder b, string leaf, float flatness = 1.08f, float trunk = 1.65f)
    {
        foreach (var (x, z, size) in s_trio)
        {
            // The trunk's height is a multiple of the crown's radius: at size 1 it is 0.22 * 1.65
            // = 0.363. The crown is centred on that point, so it hides the end of the trunk.
            float radius = 0.22f * size;
            b.Lathe(s_wood, x, 0, z, 3, (0.045f, 0), (0.03f, radius * trunk));
            b.Ball(Paint.Hex(leaf).Shaded(b.Random.Range(0.92f, 1.1f)), new(x, radius * trunk, z), new(radius, radius * flatness, radius), 6, 4, 0.1f);
        }
    }

    static void Clumps(this MeshBuilder b, string color, float width, float height)
    {
        // The distances grow with the width, so that narrow clumps stand closer together: x = 0.2
        // becomes 0.189 at width 0.21, but 0.117 at 0.13. The centre lies at half the vertical
        // radius, which sinks the lower part into the ground.
        foreach (var (x, z, size) in s_trio)
            b.Ball(Paint.Hex(color).Shaded(b.Random.Range(0.92f, 1.1f)), new Vector3(x * 4.5f * width, height * size / 2, z * 4.5f * width),
                new Vector3(width, height, width) * size, 5, 3);
    }

    static void Rocks(this MeshBuilder b, string color)
    {
        var paint = Paint.Hex(color);
        // The centres lie lower than the vertical radii, so the rocks are partly buried and show
        // no gap below. Slightly different shades set the three apart.
        b.Ball(paint, new(-0.1f, 0.06f, 0.05f), new(0.22f, 0.22f, 0.19f), 6, 3, 0.3f);
        b.Ball(paint.Shaded(0.93f), new(0.17f, 0.03f, -0.06f), new(0.14f, 0.13f, 0.13f), 5, 3, 0.3f);
        b.Ball(paint.Shaded(1.06f), new(-0.02f, 0.02f, -0.2f), new(0.08f, 0.07f, 0.08f), 5, 2, 0.2f);
    }

    static void PalmTrees(this MeshBuilder b, string leaf, int count)
    {
        foreach (var (x, z, size) in s_trio.Take(count))
        {
            // The top lies further out than the foot, so the palms lean away from the middle: x =
            // -0.18 leads to -0.252.
            Vector3 foot = new(x, 0, z), top = new(x * 1.4f, 0.62f * size, z * 1.2f);
            // The middle point has half the height, but just 35% of the sideways shift, so the
            // trunk bends more in its upper half.
            b.Tube(Paint.Hex("#A9744A"), 4, (foot, 0.036f), (Vector3.Lerp(foot, top, 0.35f) with { Y = top.Y / 2 }, 0.028f), (top, 0.022f));
            b.Fronds(Paint.Hex(leaf), top, 0.2f + 0.1f * size, 7);
        }
        // A low bush near the middle, whatever the number of palms.
        b.Ball(Paint.Hex(leaf), new(0.05f, 0.04f, 0), new(0.12f, 0.09f, 0.1f), 5, 2);
    }

    static void FernBed(this MeshBuilder b, string leaf, float length)
    {
        foreach (var (x, z, size) in s_trio) b.Fronds(Paint.Hex(leaf), new(x, length * size * 0.35f, z), length * size, 6);
    }

    static void Conifers(this MeshBuilder b, float height)
    {
        // The measures inside are for a tree of scale 1; size * height shrinks trunk and tiers
        // together.
        foreach (var (x, z, size) in s_trio)
            b.At(x, 0, z, 0, () =>
            {
                b.Lathe(s_wood, 0, 0, 0, 3, (0.04f, 0), (0.03f, 0.12f));
                // The tiers start at 0.1, 0.27 and 0.44 and end at 0.43, 0.56 and 0.69, so each
                // overlaps the next. The top one is white like snow.
                for (int tier = 0; tier < 3; tier++)
                    b.Lathe(Paint.Hex(tier == 2 ? "#F4FAFF" : "#3F8579"), 0, 0.1f + tier * 0.17f, 0, 6, (0.2f - tier * 0.05f, 0), (0, 0.33f - tier * 0.04f));
            }, size * height);
    }

    static void Shards(this MeshBuilder b, Paint body, Paint foot)
    {
        foreach (var (x, z, height) in new[] { (0f, 0.05f, 0.55f), (-0.17f, -0.05f, 0.34f), (0.16f, -0.08f, 0.4f), (0.08f, 0.2f, 0.28f) })
            b.At(Matrix4x4.CreateRotationZ(-x * 1.2f) * Matrix4x4.CreateTranslation(x, -0.03f, z), () =>
            {
                b.Lathe(body, 0, 0, 0, 5, (0.1f, 0), (0.06f, height * 0.75f), (0, height));
                b.Lathe(foot, 0, 0, 0, 5, (0.13f, 0), (0.11f, 0.06f));
            });
    }

    static void Snags(MeshBuilder b)
    {
        var charred = Paint.Hex("#3E3238");
        // All three have the same shape; the random turn in degrees and the size make them look
        // different.
        foreach (var (x, z, size) in s_trio)
            b.At(x, 0, z, b.Random.Range(0, 360f), () =>
            {
                b.Tube(charred, 4, (Vector3.Zero, 0.05f), (new(0.02f, 0.3f, 0), 0.03f), (new(-0.04f, 0.58f, 0.02f), 0.008f));
                b.Tube(charred, 3, (new(0.02f, 0.24f, 0), 0.025f), (new(0.17f, 0.42f, 0.03f), 0.008f));
                b.Tube(charred, 3, (new(0, 0.32f, 0), 0.02f), (new(-0.1f, 0.44f, -0.12f), 0.008f));
            }, size);
    }

    static void Vents(MeshBuilder b)
    {
        foreach (var (x, z, size) in s_trio.Take(2))
        {
            b.Lathe(Paint.Hex("#4C3F46"), x, 0, z, 6, (0.16f * size, 0), (0.08f * size, 0.09f * size));
            // The glowing cone starts at the height of the rim and is narrower, 0.06 instead of
            // 0.08, so a dark edge remains around it.
            b.Lathe(Paint.Hex("#FF9A3C", Surface.Glow), x, 0.09f * size, z, 6, (0.06f * size, 0), (0, 0.02f));
        }
    }

    static void FlowerBed(MeshBuilder b)
    {
        for (int i = 0; i < 9; i++)
        {
            // Steps of 137 degrees, close to the golden angle, spread the flowers without visible
            // rows, while the radius grows from 0.08 to 0.344.
            var at = Ground.Polar(i * 137, 0.08f + 0.033f * i);
            b.Lathe(Paint.Hex(i % 3 == 0 ? "#FFD95A" : "#FFFDF2", Surface.Glow).Shaded(0.85f), at.X, 0.05f, at.Z, 5, (0.03f, 0), (0, 0.02f));
            if (i % 2 == 0) b.Tuft(Paint.Hex("#86C24C"), at);
        }
    }

    static void Colonnade(MeshBuilder b)
    {
        b.Box(s_darkStone, 0, 0, 0, 0.72f, 0.05f, 0.5f, top: s_stone);
        // The columns stand on the base, which is 0.05 high. Two have the full height and end at
        // 0.41; the shorter ones look broken off.
        foreach (var (x, z, height) in new[] { (-0.25f, 0.14f, 0.36f), (0.02f, 0.14f, 0.36f), (0.28f, 0.14f, 0.18f), (-0.25f, -0.14f, 0.13f) })
            b.Lathe(s_stone, x, 0.05f, z, 6, (0.065f, 0), (0.05f, height));
        // The beam spans x from -0.345 to 0.115, across the two full columns. It starts at 0.4,
        // slightly below their tops, so that no gap shows.
        b.Box(s_darkStone, -0.115f, 0.4f, 0.14f, 0.46f, 0.07f, 0.15f, top: s_stone);
        b.Tube(s_stone, 6, (new(0.1f, 0.09f, -0.16f), 0.055f), (new(0.34f, 0.09f, -0.22f), 0.05f));
    }

    static void Needle(MeshBuilder b)
    {
        b.Box(s_darkStone, 0, 0, 0, 0.4f, 0.06f, 0.4f, top: s_stone);
        // The parts are stacked: 0.06 + 0.46 = 0.52 is where the tip starts. The taper narrows the
        // shaft to 0.17 * 0.65 = 0.11, the width of the tip, so a change to one needs the other.
        b.Box(s_stone, 0, 0.06f, 0, 0.17f, 0.46f, 0.17f, taper: 0.65f);
        b.Box(Paint.Hex("#E9A62C", Surface.Metal), 0, 0.52f, 0, 0.11f, 0.09f, 0.11f, taper: 0);
    }

    static void LotusBed(MeshBuilder b)
    {
        // The pads lie slightly above the water, so that the two surfaces don't coincide.
        foreach (var (x, z, size) in s_trio.Take(2)) b.LilyPads(new(x * 1.4f, Afloat + 0.015f, z * size - 0.1f), size * 1.1f);
    }

    static void IceFloes(MeshBuilder b)
    {
        // The floes reach from 0.02 below the water level to 0.04 above it.
        foreach (var (x, z, radius) in new[] { (-0.1f, 0f, 0.26f), (0.28f, 0.14f, 0.14f), (0.1f, -0.32f, 0.1f) })
            b.Lathe(Paint.Hex("#EAF5FD"), x, Afloat - 0.02f, z, 5, (radius, 0), (radius * 0.9f, 0.06f));
    }

    /// <summary>
    /// Heights inside are relative to the water level and scaled by 1.2, so the hull, which starts
    /// at -0.02, dips into the water.
    /// </summary>
    static void Sailboat(MeshBuilder b) => b.At(0, Afloat, 0, 0, () =>
    {
        b.Box(Paint.Hex("#A8683A"), 0, -0.02f, 0, 0.14f, 0.09f, 0.36f, taper: 1.6f, top: Paint.Hex("#6E4226"));
        // Bow and stern are the same tube, mirrored along z.
        foreach (int end in new[] { -1, 1 })
            b.Tube(Paint.Hex("#C9814A"), 4, (new(0, 0.04f, end * 0.25f), 0.07f), (new(0, 0.13f, end * 0.4f), 0.03f), (new(0, 0.22f, end * 0.43f), 0.02f));
        b.Beam(s_wood, new(0, 0.05f, 0), new(0, 0.62f, 0), 0.025f);
        // Both triangles of the sail share the edge from top to belly. The belly is shifted
        // sideways to x = 0.16, which makes the sail look filled with wind.
        Vector3 top = new(0, 0.66f, -0.12f), belly = new(0.16f, 0.22f, 0.08f);
        b.Sheet(Paint.Hex("#FFF6E4"), litFromAbove: true, top, new(0, 0.14f, -0.3f), belly);
        b.Sheet(Paint.Hex("#E6D6B4"), litFromAbove: true, top, belly, new(0, 0.16f, 0.36f));
    }, scale: 1.2f);
}
