/*
 * Draws the parts that the families of buildings share into one MeshBuilder, in the colours of the
 * given style. Block is the basis for houses: it stacks foot, wall and roof, and adds PaintBand
 * and Stones where the wall is high enough. Tower sets Merlons on a Block, while the other parts
 * are placed on their own. For most parts, y is the lower edge, and small overlaps or distances
 * keep surfaces from coinciding. Stones draws from the builder's random numbers, so a change in
 * how many it takes also changes later random choices in the same model.
 */
namespace Tarvenor.Content.Models.Buildings;

/// <summary>Base class for the models of buildings, with shared parts in a given style. Subclasses are families of buildings. Every building fits into 20 × 20
/// units and faces +z.</summary>
abstract class Architecture(MeshBuilder b, BuildingStyle style)
{
    protected static readonly int[] Sides = [-1, 1];

    protected MeshBuilder B => b;
    protected int Look => style.Look;
    protected Paint Wall => style.Wall;
    protected Paint Foot => style.Foot;
    protected Paint Trim => style.Trim;
    protected Paint Band => style.Band;
    protected Paint Cap => style.Cap;
    Paint Roof => Wall.Mixed(Paints.White, 0.2f);

    /// <summary>Returns positions at equal distances on a circle.</summary>
    protected static IEnumerable<(float X, float Z)> Around(int count, float radius)
    {
        for (int i = 0; i < count; i++)
        {
            // Angle 0 points to +z, the front. The half step leaves the front free between the
            // first and the last point: with 14 points, the first is at about 12.9 degrees.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / count);
            yield return (sin * radius, cos * radius);
        }
    }

    /// <summary>The body of a house: dark base, tapered wall, painted band, wide cornice and flat roof.</summary>
    protected void Block(float x, float y, float z, float width, float height, float depth, float taper = 0.9f)
    {
        // The foot takes a fifth of the height, up to 0.9: a wall of 3 gets 0.6, and walls from
        // 4.5 upwards get 0.9.
        b.Box(Foot, x, y, z, width + 0.5f, MathF.Min(0.9f, height * 0.2f), depth + 0.5f, 0.985f, 0.12f);
        b.Box(Wall, x, y, z, width, height, depth, taper, 0.22f);
        // The last argument is the share of the width that the taper leaves at the height of the
        // band. For a height of 6.4 and a taper of 0.95, the band starts at 5.15 and the share is
        // 0.96.
        if (Look > 1 && height > 2.5f) PaintBand(x, y + height - 1.25f, z, width, depth, 1 - (1 - taper) * (height - 1.25f) / height);
        if (height > 2.6f) Stones(x, y, z, width, height, depth, taper);

        float top = y + height - 0.1f, wide = width * taper, deep = depth * taper;
        // The cornice widens upwards until its longer side is about as wide as the slab above: for
        // a roof of 12, 12.1 * 1.075 is 13.
        b.Box(Trim, x, top, z, wide + 0.1f, 0.75f, deep + 0.1f, 1 + 0.9f / MathF.Max(wide, deep), 0, Roof);
        if (Look > 1) b.Box(Trim, x, top + 0.75f, z, wide + 1, 0.35f, deep + 1, 1, 0, Roof);
    }

    void PaintBand(float x, float y, float z, float width, float depth, float lean)
    {
        b.Box(Band, x, y, z, width * lean + 0.12f, 0.95f, depth * lean + 0.12f);
        for (int side = 0; side < 4; side++)
        {
            // Even sides run along the width and odd ones along the depth. The band's box ends
            // 0.06 outside the wall, so triangles at 0.1 lie 0.04 in front of it.
            float length = (side % 2 == 0 ? width : depth) * lean, off = (side % 2 == 0 ? depth : width) * lean / 2 + 0.1f;
            // Triangles are at least 1.1 wide unless the minimum of three applies, and the step
            // then fills the side exactly: a length of 7 gives six of about 1.17.
            int count = Math.Max(3, (int)(length / 1.1f));
            float step = length / count;
            b.At(x, y, z, side * 90, () =>
            {
                for (int i = 0; i < count; i++)
                {
                    float left = i * step - length / 2;
                    b.Face(Look == 3 ? Paints.Gold : Paints.White, default, new(left + 0.1f, 0.12f, off),
                        new(left + step - 0.1f, 0.12f, off), new(left + step / 2, 0.82f, off));
                }
            });
        }
    }

    /// <summary>Adds single stones in a slightly different colour to large walls.</summary>
    void Stones(float x, float y, float z, float width, float height, float depth, float taper)
    {
        const float ROW = 0.75f, HIGH = 0.6f;
        float slope = (1 - taper) / height;
        // A wall of 14.4 by 14.4 with a height of 6.4 gets 14 stones, spread over its four sides.
        int count = (int)(height * (width + depth) * 0.07f) + 2;
        for (int i = 0; i < count; i++)
        {
            float length = i % 2 == 0 ? width : depth, deep = i % 2 == 0 ? depth : width;
            // Stones lie in rows 0.75 apart, starting at 1. For a height of 6.4, the highest row
            // starts at 4 and ends at 4.6, below the painted band at 5.15.
            float left = b.Random.Range(-0.42f, 0.3f) * length * taper,
                low = 1 + (int)b.Random.Range(0, MathF.Max(1, (height - 3) / ROW)) * ROW, wide = b.Random.Range(0.9f, 1.7f);
            // The lower and upper edges follow the slope of the wall, 0.03 in front of it, so that
            // the stone neither sinks in nor flickers.
            float foot = deep / 2 * (1 - slope * low) + 0.03f, head = deep / 2 * (1 - slope * (low + HIGH)) + 0.03f;
            var paint = Wall.Mixed(Foot, b.Random.Range(0.15f, 0.5f));
            // An even i turns to the front or back and an odd one to the left or right, which must
            // match the choice of length and depth above.
            b.At(x, y, z, i % 4 * 90,
                () => b.Face(paint, default, new(left, low, foot), new(left + wide, low, foot),
                    new(left + wide, low + HIGH, head), new(left, low + HIGH, head)));
        }
    }

    protected void Tower(float x, float y, float z, float width, float height)
    {
        Block(x, y, z, width, height, width, 0.84f);
        Merlons(x, y + height + 0.9f, z, width * 0.84f + 0.3f, width * 0.84f + 0.3f, 0.85f);
    }

    /// <summary>The merlons at the top of a wall.</summary>
    protected void Merlons(float x, float y, float z, float width, float depth, float size = 0.9f)
    {
        // These are the numbers of gaps: a width of 13.8 with size 1 gives 8 gaps and 9 merlons.
        // The width must be at least 1.7 times the size, because the loop divides by this number.
        int wide = (int)(width / size / 1.7f), deep = (int)(depth / size / 1.7f);
        foreach (int side in Sides)
        {
            for (int i = 0; i <= wide; i++) b.Box(Trim, x - width / 2 + width * i / wide, y, z + side * depth / 2, size, size * 1.1f, size * 0.7f, 0.75f);
            // Starts at 1 and stops before the end, because the first loop has already placed the
            // corners.
            for (int i = 1; i < deep; i++) b.Box(Trim, x + side * width / 2, y, z - depth / 2 + depth * i / deep, size * 0.7f, size * 1.1f, size, 0.75f);
        }
    }

    protected void Door(float x, float y, float z, float width, float height)
    {
        b.Box(Paints.Window, x, y, z, width, height, 0.25f);
        // The posts are 0.6 wide, so a centre 0.3 beyond the opening makes them touch its edge
        // without covering it.
        foreach (int side in Sides) b.Box(Trim, x + side * (width / 2 + 0.3f), y, z + 0.1f, 0.6f, height, 0.7f);
        b.Box(Band, x, y + height, z + 0.1f, width + 1.7f, 0.7f, 0.9f, 1.06f);
        if (Look == 3) b.Lathe(Paints.Gold, x, y + height + 0.7f, z + 0.1f, 8, (0.55f, 0), (0.55f, 0.25f), (0, 0.9f));
    }

    protected void Window(float x, float y, float z, float turn = 0) => b.At(x, y, z, turn, () =>
    {
        b.Box(Paints.Window, 0, 0, 0, 0.75f, 1.15f, 0.16f);
        b.Box(Trim, 0, -0.3f, 0.1f, 1.25f, 0.28f, 0.5f);
        b.Box(Trim, 0, 1.15f, 0.1f, 1.25f, 0.28f, 0.4f);
    });

    protected void Column(float x, float y, float z, float height, float radius = 0.5f)
    {
        // The shaft ends 0.05 above the start of the capital, which hides the joint. The height
        // must be above 1.7, or the profile of the shaft would run back down.
        b.Lathe(Look == 1 ? Paints.Wood : Trim, x, y, z, 7, (radius * 1.5f, 0), (radius * 1.5f, 0.35f), (radius, 0.4f), (radius * 0.85f, height - 1.3f));
        b.Lathe(Band, x, y, z, 7, (radius * 0.95f, height - 1.35f), (radius * 1.7f, height - 0.35f));
        b.Box(Trim, x, y + height - 0.35f, z, radius * 3.3f, 0.35f, radius * 3.3f);
    }

    /// <summary>The stairs rise towards the back. They end just below the floor to which they lead: at the same height, the two would flicker.</summary>
    protected void Steps(float x, float y, float z, float width, float height, float depth)
    {
        const float below = 0.04f;
        // A height of 1.8 gives four steps, each rising by 1.76 / 4 = 0.44.
        int count = Math.Max(2, (int)(height / 0.45f));
        for (int i = 0; i < count; i++)
        {
            float deep = depth * (count - i) / count, rise = (height - below) / count;
            // Every step keeps its back edge at z - depth / 2 and gets shorter only at the front,
            // so the upper ones rest on the lower ones.
            b.Box(i % 2 == 0 ? Trim : Wall, x, y + rise * i, z - depth / 2 + deep / 2, width, rise, deep);
        }
    }

    protected void Pool(float x, float z, float width, float depth)
    {
        b.Box(Trim, x, 0, z, width + 0.9f, 0.5f, depth + 0.9f, 1, 0.12f);
        // The rim is a solid box with a height of 0.5, so the water has to end above it, at 0.54,
        // to be visible.
        b.Box(Paints.Water, x, 0.4f, z, width, 0.14f, depth);
    }
}
