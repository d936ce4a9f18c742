/*
 * Builds the meshes of scenery that is placed many times, from plants and rocks to a boat and a
 * far pyramid. Each method fills its own MeshBuilder with painted shapes around the origin, with y
 * pointing up, and turns it into a mesh at the end. Palm, bush and pier are also baked, which has
 * to come after their last shape.
 */
namespace Tarvenor.Gallery.Island;

/// What stands around many times.
static class Things
{
    public static Mesh Palm(int look)
    {
        var b = new MeshBuilder(look + 1);
        // Look 0 gives a palm 6.5 high that leans 0.5, look 2 one 8.9 high that leans 1.5.
        float height = 6.5f + look * 1.2f, lean = 0.5f + look * 0.5f;
        var top = Vector3.Zero;
        for (int i = 1; i <= 4; i++)
        {
            // The height grows evenly but the lean with the square of i, so the trunk curves. For
            // look 0, x is about 0.03, 0.13, 0.28 and 0.5.
            var next = new Vector3(lean * i * i / 16, height * i / 4, 0);
            b.Beam(Paints.Bark.Shaded(i % 2 == 0 ? 1 : 0.88f), top, next, 0.62f - 0.07f * i);
            top = next;
        }
        // Eight fronds, 45 degrees apart, are low and high in turn. The 57 degrees per look turn
        // the crown, so palms of different looks do not match.
        for (int i = 0; i < 8; i++) Frond(b, top, i * 45 + look * 57, i % 2 == 0);
        b.Lathe(Paints.Gold with { Surface = Surface.Plain }, top.X, top.Y - 0.6f, 0, 5, (0.2f, 0), (0.45f, 0.3f), (0.2f, 0.6f));
        b.Bake(0.5f, 0.5f, 3, height);
        return b.ToMesh("palm");
    }

    /// Two leaves along a bent rib.
    static void Frond(MeshBuilder b, Vector3 top, float angle, bool low)
    {
        Vector3 away = Ground.Polar(angle, 1), across = Ground.Polar(angle + 90, 0.62f);
        // The rib rises 0.75 on its way out and ends below the top, by 1.1 for a low frond and 0.3
        // for a high one.
        Vector3 middle = top + away * 1.5f + new Vector3(0, 0.75f, 0), tip = top + away * 3.4f - new Vector3(0, low ? 1.1f : 0.3f, 0);
        var paint = low ? Paints.Leaf : Paints.LightLeaf;
        foreach (var side in new[] { across, -across })
        {
            // The outer edge lies 0.35 below the rib, so the two leaves slope down like a roof.
            var edge = middle + side - new Vector3(0, 0.35f, 0);
            b.Sheet(paint, false, top, middle, edge);
            b.Sheet(paint.Shaded(0.93f), false, middle, tip, edge);
        }
    }

    public static Mesh Bush()
    {
        var b = new MeshBuilder(4);
        b.Lathe(Paints.Bush, 0, -0.1f, 0, 6, (0.8f, 0), (1.15f, 0.7f), (0.6f, 1.5f), (0, 1.7f));
        b.Lathe(Paints.LightLeaf, 0.9f, -0.1f, 0.5f, 5, (0.5f, 0), (0.75f, 0.5f), (0, 1.1f));
        // The ranges reach further towards positive x and z, where the smaller clump stands.
        for (int i = 0; i < 4; i++) b.Lathe(Paints.Blossom, b.Random.Range(-0.8f, 1.2f), b.Random.Range(0.7f, 1.3f), b.Random.Range(0.2f, 0.9f), 4, (0.22f, 0), (0, 0.25f));
        b.Bake(0.3f, 0.5f, 2, 2);
        return b.ToMesh("bush");
    }

    public static Mesh Rock()
    {
        var b = new MeshBuilder(6) { Vary = 0.07f };
        b.Ball(Paints.Rock, default, new(1.7f, 1.5f, 1.5f), 7, 4, 0.25f);
        b.Ball(Paints.Rock, new(1.7f, -0.3f, 0.6f), new(1, 0.9f, 1), 6, 3, 0.25f);
        return b.ToMesh("rock");
    }

    public static Mesh Pier()
    {
        var b = new MeshBuilder(5);
        for (int i = 0; i < 12; i++)
        {
            // Planks are 1.2 long and start every 1.3, which leaves gaps of 0.1.
            b.Box(i % 3 == 0 ? Paints.Bark : Paints.Plank, 0, 0.7f, i * 1.3f, 4, 0.35f, 1.2f);
            // Only planks 1, 5 and 9 get a pair of posts, which reach from -8 up to 1.9, above the
            // planks.
            if (i % 4 != 1) continue;
            foreach (int side in new[] { -1, 1 }) b.Lathe(Paints.Wood, side * 2, -8, i * 1.3f, 6, (0.4f, 0), (0.35f, 9.9f));
        }
        b.Bake(0.4f, 0.5f, 3, 4);
        return b.ToMesh("pier");
    }

    public static Mesh Boat()
    {
        var b = new MeshBuilder(3);
        // Both skins use the same middle ring, so the rim joins the planks without a gap.
        b.Skin(Paints.Plank, Hull(-0.5f, 0.6f, 0.3f), Hull(0.7f, 1, 1.5f));
        b.Skin(Paints.Stone, Hull(0.7f, 1, 1.5f), Hull(0.95f, 1.06f, 1.7f));
        b.Box(Paints.Wood, 0, 0.35f, 0, 2.3f, 0.15f, 7);
        b.Beam(Paints.Wood, new(0, 0.4f, 0.6f), new(0, 8, 0.6f), 0.24f);
        b.Beam(Paints.Plank, new(0, 1.9f, 4), new(0, 10.4f, -2), 0.2f);
        Vector3 top = new(0, 10.2f, -1.9f), front = new(0, 1.9f, 3.8f), back = new(0.3f, 1.7f, -3.6f);
        for (int i = 0; i < 3; i++)
            b.Sheet(i == 1 ? Paints.Cloth : Paints.Linen, false, top, Seam(i), Seam(i + 1));
        return b.ToMesh("boat");

        // Seams 0 and 3 are the ends of the sail's lower edge. The two between are pushed out by
        // 0.9, so the sail bulges.
        Vector3 Seam(int i) => Vector3.Lerp(front, back, i / 3f) + new Vector3(i is 1 or 2 ? 0.9f : 0, 0, 0);
        // Each ring lists its eight points in the same order, so the rings of a skin match corner
        // by corner.
        static Vector3[] Hull(float y, float wide, float end) =>
        [
            new(-1.3f * wide, y, -3), new(0, y + end, -5.2f * wide), new(1.3f * wide, y, -3), new(1.5f * wide, y - 0.1f, 0),
            new(1.3f * wide, y, 3), new(0, y + end, 5.2f * wide), new(-1.3f * wide, y, 3), new(-1.5f * wide, y - 0.1f, 0),
        ];
    }

    public static Mesh Cloud()
    {
        var b = new MeshBuilder(2) { Vary = 0.015f };
        // Each puff is x, z and r. Its whole profile scales with r, from one common base: r 0.5
        // gives a height of 0.44.
        foreach (var (x, z, r) in new[] { (0f, 0f, 1f), (1.1f, 0.2f, 0.72f), (-1.1f, -0.1f, 0.78f), (2, 0, 0.42f), (-2, 0.1f, 0.5f), (0.5f, 0.6f, 0.7f) })
            b.Lathe(Paints.Cloud, x, -0.1f, z, 9, (r * 0.8f, 0), (r, r * 0.25f), (r * 0.75f, r * 0.62f), (r * 0.3f, r * 0.85f), (0, r * 0.88f));
        return b.ToMesh("cloud");
    }

    public static Mesh FarPyramid()
    {
        var b = new MeshBuilder(1);
        b.Box(Paints.FarStone, 0, 0, 0, 56, 38, 56, 0);
        return b.ToMesh("far pyramid");
    }
}
