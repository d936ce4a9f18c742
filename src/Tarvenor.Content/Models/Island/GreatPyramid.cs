/*
 * Builds the central pyramid. Make draws everything around the origin, bakes it and only then
 * copies it up to the inner ground height. Draw stacks the tiers, passing on a running width and
 * height, and uses the final height for the golden tip and for Stairs. Tier adds a body with its
 * coloured bands and calls Blocks for each of the four sides.
 */
namespace Tarvenor.Content.Models.Island;

/// <summary>The stepped pyramid in the centre of the city. It is rotated so that two of its sides are visible, and its stairs are at 300°.</summary>
static class GreatPyramid
{
    const int TIERS = 8;
    const float WIDTH = 50, SHRINK = 5.4f;

    static readonly Paint s_low = Paint.Hex("#CC9760"), s_high = Paint.Hex("#F7DFB0"), s_edge = Paint.Hex("#FFF6DA");

    public static MeshBuilder Make()
    {
        var b = new MeshBuilder(8);
        b.At(0, 0, 0, 30, () => Draw(b));
        // Baking happens while the base is still at y = 0, before the move to Shape.InnerHeight.
        b.Bake(0.9f, 0.7f, 9, 50);
        var placed = new MeshBuilder();
        placed.Add(b, Matrix4x4.CreateTranslation(0, Shape.InnerHeight, 0));
        return placed;
    }

    static void Draw(MeshBuilder b)
    {
        float width = WIDTH, y = 0;
        for (int tier = 0; tier < TIERS; tier++)
        {
            float height = 4.6f - tier * 0.12f;
            Tier(b, tier, y, width, height);
            width -= SHRINK;
            y += height;
        }
        // After eight tiers, width is 50 - 8 * 5.4 = 6.8 and y is 33.44, so the tip is 8 wide.
        b.Pyramid(Paints.Gold, 0, y, 0, width + 1.2f, 6.2f);
        // This turn adds to the 30° in Make, which gives the 300° of the stairs.
        b.At(0, 0, 0, 270, () => Stairs(b, y));
    }

    static void Tier(MeshBuilder b, int tier, float y, float width, float height)
    {
        // The float divisor makes the mix run from 0 at the lowest tier to 1 at the highest.
        var stone = s_low.Mixed(s_high, tier / (TIERS - 1f));
        b.Box(stone, 0, y, 0, width, height, width, 0.955f, 0.3f, stone.Mixed(s_edge, 0.4f));
        b.Box(tier % 2 == 0 ? Paint.Hex("#1FA7A0") : Paint.Hex("#D2603E"), 0, y + height - 1.3f, 0, width * 0.966f, 0.7f, width * 0.966f);
        b.Box(stone.Mixed(s_edge, 0.5f), 0, y + height - 0.45f, 0, width * 0.975f, 0.5f, width * 0.975f);
        for (int side = 0; side < 4; side++) b.At(0, y, 0, side * 90, () => Blocks(b, stone, 12 - tier, width));
    }

    /// <summary>Adds protruding stones to the wall.</summary>
    static void Blocks(MeshBuilder b, Paint stone, int count, float width)
    {
        float wide = width * 0.93f / count;
        for (int i = 0; i < count; i++)
            for (int row = 0; row < 2; row++)
                if (b.Random.Next() < 0.45f)
                    b.Box(stone.Mixed(s_low, b.Random.Range(0, 0.5f)), (i + 0.5f - count / 2f + (row - 0.5f) * 0.3f) * wide,
                        0.2f + row * 1.5f, width * 0.4875f - row * 0.5f, wide * 0.94f, 1.35f, 0.6f);
    }

    static void Stairs(MeshBuilder b, float top)
    {
        const int STEPS = 58;
        for (int i = 0; i < STEPS; i++)
        {
            // z is the front edge of the step. The box is z deep and centred at z / 2, so it
            // reaches back to the axis and leaves no hole behind the stairs. The front edge moves
            // from 26.6 to about 7.6.
            float z = 26.6f - 19.3f * i / STEPS;
            b.Box(i % 2 == 0 ? s_high : Paint.Hex("#F1CE92"), 0, top * i / STEPS, z / 2, 7, top / STEPS, z);
        }
    }
}
