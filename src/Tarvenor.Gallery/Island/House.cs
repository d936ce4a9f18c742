/*
 * Assembles the palace as one mesh from boxes, turned profiles and flat triangles. Make sets the
 * parts at fixed coordinates and leaves the repeated shapes to the helpers, which all add to the
 * same MeshBuilder; baking and conversion come last. A part's y is its lower edge, and parts
 * stacked on each other depend on the heights of those below, so a changed height has to be
 * carried upwards by hand.
 */
namespace Tarvenor.Gallery.Island;

/// <summary>A small palace: white walls on a dark foot, painted bands, gold on top.</summary>
static class House
{
    public static Mesh Make()
    {
        var b = new MeshBuilder(7);
        // Starts at -0.6 and is 2 high, so its top lies at 1.4, where the bodies, columns,
        // braziers and door begin.
        b.Box(Paints.Foot, 0, -0.6f, -0.5f, 18, 2, 15, 0.97f, 0.3f);
        Steps(b, 8.2f);
        Body(b, 0, 1.4f, -2.5f, 12, 6.6f, 8.5f);
        // The roof of the lower body ends at 1.4 + 6.6 - 0.1 + 0.75 + 0.35 = 9, so this one starts
        // 0.2 inside it and leaves no gap.
        Body(b, 0, 8.8f, -2.7f, 7.6f, 3.4f, 6);
        Dome(b, 0, 13, -2.7f, 2.8f);
        foreach (int side in new[] { -1, 1 })
        {
            Body(b, side * 5.6f, 1.4f, 3.6f, 4.2f, 9, 3.6f, 0.8f);
            b.Box(Paints.Gold, side * 5.6f, 11.4f, 3.6f, 3.2f, 2.4f, 3.2f, 0);
            Column(b, side * 2.3f, 1.4f, 3.6f);
            Brazier(b, side * 3.4f, 1.4f, 5.9f);
            b.Box(Paints.Window, side * 2.5f, 10.2f, 0.2f, 0.8f, 1.2f, 0.2f);
        }
        b.Box(Paints.Band, 0, 6.6f, 3.4f, 7, 0.9f, 1.8f);
        b.Box(Paints.Trim, 0, 7.5f, 3.4f, 7.6f, 0.4f, 2.2f);
        b.Box(Paints.Window, 0, 1.4f, 1.7f, 2.4f, 4, 0.3f);
        b.Bake();
        return b.ToMesh("house");
    }

    /// <summary>From below: foot, leaning wall, band with teeth, cornice that flares, light roof.</summary>
    static void Body(MeshBuilder b, float x, float y, float z, float width, float height, float depth, float taper = 0.9f)
    {
        b.Box(Paints.Foot, x, y, z, width + 0.5f, 0.9f, depth + 0.5f, 0.985f, 0.12f);
        b.Box(Paints.Wall, x, y, z, width, height, depth, taper, 0.22f);
        // The wall narrows evenly from 1 at its foot to taper at its top, and lean is its share at
        // the height of the band. With height 6.6 and taper 0.9 that is about 0.92, so a 12 wide
        // wall measures about 11 there.
        float band = y + height - 1.25f, lean = 1 - (1 - taper) * (height - 1.25f) / height;
        b.Box(Paints.Band, x, band, z, width * lean + 0.12f, 0.95f, depth * lean + 0.12f);
        for (int side = 0; side < 4; side++)
        {
            // Sides 0 and 2 run along the width and lie half a depth away; 1 and 3 the other way
            // round. The band stands out by 0.06, so 0.1 keeps the teeth just in front of it.
            float length = (side % 2 == 0 ? width : depth) * lean, off = (side % 2 == 0 ? depth : width) * lean / 2 + 0.1f;
            b.At(x, band, z, side * 90, () => Teeth(b, length, off));
        }
        float top = y + height - 0.1f;
        b.Box(Paints.Trim, x, top, z, width * taper + 0.1f, 0.75f, depth * taper + 0.1f, 1 + 0.9f / MathF.Max(width, depth));
        b.Box(Paints.Trim, x, top + 0.75f, z, width * taper + 1, 0.35f, depth * taper + 1);
    }

    static void Teeth(MeshBuilder b, float length, float off)
    {
        // Rounding down makes each step at least 1.1: a length of 11 gives 10 teeth. Below 1.1 the
        // count is 0 and the loop draws nothing.
        int count = (int)(length / 1.1f);
        float step = length / count;
        for (int i = 0; i < count; i++)
        {
            float left = i * step - length / 2;
            b.Face(Paints.Gold, default, new(left + 0.1f, 0.12f, off), new(left + step - 0.1f, 0.12f, off), new(left + step / 2, 0.82f, off));
        }
    }

    static void Dome(MeshBuilder b, float x, float y, float z, float radius)
    {
        b.Lathe(Paints.Trim, x, y - 0.2f, z, 10, (radius * 1.15f, 0), (radius * 1.15f, 0.9f));
        b.Lathe(Paints.Gold, x, y + 0.7f, z, 10, (radius * 1.06f, 0), (radius, radius * 0.3f),
            (radius * 0.8f, radius * 0.66f), (radius * 0.45f, radius * 0.92f), (0, radius * 1.04f));
        // The tip starts at radius + 0.6 above y, below the dome's peak at 1.04 * radius + 0.7, so
        // it grows out of the gold.
        b.Lathe(Paints.Gold, x, y + radius + 0.7f, z, 6, (0.22f, -0.1f), (0.42f, 0.35f), (0, 1.5f));
    }

    static void Column(MeshBuilder b, float x, float y, float z)
    {
        b.Lathe(Paints.Trim, x, y, z, 7, (0.9f, 0), (0.9f, 0.35f), (0.6f, 0.4f), (0.5f, 4.2f));
        // Begins 0.1 below the end of the shaft. Its top at 1.4 + 5.2 = 6.6 meets the band that
        // Make lays across the columns.
        b.Lathe(Paints.Band, x, y, z, 7, (0.55f, 4.1f), (1, 5.2f));
    }

    static void Brazier(MeshBuilder b, float x, float y, float z)
    {
        b.Lathe(Paints.Gold, x, y, z, 6, (0.5f, 0), (0.2f, 0.3f), (0.2f, 1.1f), (0.7f, 1.6f));
        b.Lathe(Paints.Flame, x, y + 1.5f, z, 5, (0.5f, 0), (0.42f, 0.5f), (0, 1.5f));
    }

    static void Steps(MeshBuilder b, float z)
    {
        const int COUNT = 4;
        for (int i = 0; i < COUNT; i++)
        {
            // The steps share their back edge at z - 1.3, while depths shrink from 2.6 to 0.65 and
            // heights grow from 0.35 to 1.4, the top of the foot.
            float depth = 2.6f * (COUNT - i) / COUNT;
            b.Box(i % 2 == 0 ? Paints.Trim : Paints.Wall, 0, 0, z - 1.3f + depth / 2, 5, 1.4f * (i + 1) / COUNT, depth);
        }
    }
}
