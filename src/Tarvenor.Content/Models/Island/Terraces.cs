/*
 * Builds the ground of the city as a single mesh: three ring-shaped lawns, the walls between them,
 * and the stairs and paths that connect them. Make goes through these layers with one MeshBuilder
 * and leaves paths, gardens and the parade ground to Ways. Radii and heights come from Shape,
 * which Scatter also uses, so plants stand on the surfaces made here. Stairs and walls work in a
 * local frame from Shape.Place, where z points away from the centre and y = 0 is the foot.
 */
namespace Tarvenor.Content.Models.Island;

/// <summary>The three terraces of the city with lawns, walls, stairs and paths.</summary>
static class Terraces
{
    const float RIM_PATH = 2.4f;

    public static MeshBuilder Make()
    {
        var b = new MeshBuilder(5) { Vary = 0.03f };
        Ring(b, 24, Shape.InnerWall, Shape.InnerHeight, 140, 34);
        Ring(b, Shape.InnerWall, Shape.OuterWall, Shape.MiddleHeight, 200, Shape.InnerWall);
        Ring(b, Shape.OuterWall, Shape.Rim, Shape.OuterHeight, 250, Shape.OuterWall);
        Wall(b, Shape.InnerWall, Shape.MiddleHeight, Shape.InnerHeight, 72, Paint.Hex("#C9473E"));
        Wall(b, Shape.OuterWall, Shape.OuterHeight, Shape.MiddleHeight, 96, Paint.Hex("#1FA7A0"));
        Wall(b, Shape.Rim, -1.5f, Shape.OuterHeight, 120, null);
        for (int i = 0; i < 12; i++)
        {
            Stairs(b, i * 30, Shape.InnerWall, Shape.MiddleHeight, Shape.InnerHeight, 6.4f, 8);
            // The path begins at the foot of the stairs, which are 8 long, and ends where the
            // slabs along the rim begin. The outer paths do the same with 7.
            Ways.Path(b, i * 30, Shape.InnerWall + 8, Shape.OuterWall - RIM_PATH, 6, Shape.MiddleHeight);
        }
        for (int i = 0; i < Shape.OuterSlots; i++)
        {
            float angle = (i + 0.5f) * 360 / Shape.OuterSlots;
            // Odd positions up to 15 become eight gardens, and the other eleven get stairs.
            // Because 19 is odd, the alternation cannot close around the circle: 16, 17, 18 and 0
            // are stairs in a row.
            if (i % 2 == 1 && i < 17)
            {
                Ways.Garden(b, angle);
                continue;
            }
            Stairs(b, angle, Shape.OuterWall, Shape.OuterHeight, Shape.MiddleHeight, 5.4f, 7);
            Ways.Path(b, angle, Shape.OuterWall + 7, Shape.Rim - RIM_PATH, 5, Shape.OuterHeight);
        }
        Ways.ParadeGround(b);
        return b;
    }

    /// <summary>A lawn with sandy patches and a paved path along its outer edge. It is darker near the wall behind it.</summary>
    static void Ring(MeshBuilder b, float from, float to, float height, int parts, float wallBehind)
    {
        b.Land(Ground.Radii(from, to - RIM_PATH, 1.9f), parts, (_, _) => height, (at, _) =>
        {
            // Coarse noise sets the large patches and fine noise breaks up their edges. Sand has
            // given way to grass when the value rises from 0.22 to 0.42, and deep grass begins
            // near 0.47.
            float patch = Noise.At(at.X * 0.09f, at.Z * 0.09f) * 0.7f + Noise.At(at.X * 0.3f, at.Z * 0.3f) * 0.3f, far = MathF.Sqrt(at.X * at.X + at.Z * at.Z);
            return Paints.Sand.Mixed(Paints.Grass, patch * 5 - 1.1f).Mixed(Paints.DeepGrass, patch * 3 - 1.4f)
                .Shaded(0.6f + 0.4f * Maths.Clamp01((far - wallBehind) / 4));
        });
        const float ROW = RIM_PATH / 2;
        for (int i = 0; i < parts; i++)
            for (int row = 0; row < 2; row++)
            {
                // The second row is shifted by half a slab, so the joints do not line up. The
                // slabs lie 0.05 above the terrace height.
                float left = (i + row * 0.5f) * 360 / parts, right = left + 360f / parts, near = to - RIM_PATH + row * ROW, y = height + 0.05f;
                b.Face(Ways.Slab(b), default, Ground.Polar(left, near, y), Ground.Polar(right, near, y),
                    Ground.Polar(right, near + ROW, y), Ground.Polar(left, near + ROW, y));
            }
    }

    /// <summary>A wall of separate blocks, with a painted band, pillars and a coping that casts a shadow.</summary>
    static void Wall(MeshBuilder b, float radius, float low, float high, int parts, Paint? course)
    {
        float height = high - low;
        // Rows are about 1.5 high and stretched to fill the wall: a height of 6 gives four, 5
        // gives three and 2.5 gives one. The minimum of one keeps very low walls from dividing by
        // zero.
        int rows = Math.Max(1, (int)(height / 1.5f));
        for (int i = 0; i < parts; i++)
        {
            float left = i * 360f / parts, right = (i + 1) * 360f / parts;
            for (int row = 0; row < rows; row++)
            {
                // The face leans inwards, from 0.7 outside the radius at the foot to the radius
                // itself at the top. Each row starts at the offset where the one below ends, so no
                // gaps open between them.
                float y0 = low + height * row / rows, y1 = low + height * (row + 1) / rows,
                    out0 = radius + 0.7f * (1 - row / (float)rows), out1 = radius + 0.7f * (1 - (row + 1f) / rows);
                var paint = Paints.DeepStone.Mixed(Paints.Sandstone, (row + 0.6f) / rows * 1.2f);
                // Only the top row carries the band, alternating the bright paint with a pale mix.
                // The rim wall passes null and gets neither band nor pillars.
                if (row == rows - 1 && course is { } bright) paint = i % 2 == 0 ? bright : bright.Mixed(Paints.Linen, 0.82f);
                b.Face(paint, default, Ground.Polar(left, out0, y0), Ground.Polar(right, out0, y0),
                    Ground.Polar(right, out1, y1), Ground.Polar(left, out1, y1));
            }
            // The coping reaches from 0.35 below the top to 0.4 above it and stands out beyond the
            // wall face. The factor 0.985 leaves a narrow joint between blocks.
            b.At(Shape.Place((left + right) / 2, radius + 0.1f, high - 0.35f),
                () => b.Box(Paints.Coping, 0, 0, 0, radius * MathF.Tau / parts * 0.985f, 0.75f, 1.5f, 1, 0.1f));
            if (i % 4 == 0 && course != null) b.At(Shape.Place(left, radius + 0.5f, low), () => Pillar(b, height));
        }
    }

    static void Pillar(MeshBuilder b, float wall)
    {
        b.Box(Paints.Coping, 0, 0, 0, 1.7f, wall + 1.4f, 1.7f, 0.86f, 0.15f);
        b.Pyramid(Paints.Gold, 0, wall + 1.4f, 0, 1, 0.8f);
    }

    static void Stairs(MeshBuilder b, float angle, float radius, float low, float high, float width, float length) => b.At(Shape.Place(angle, radius, low),
        () =>
    {
        Paint step = Paint.Hex("#FBE6BC"), side = Paint.Hex("#E4BC80");
        float height = high - low;
        // Steps are about 0.5 high: 12 for the inner wall and 10 for the outer one.
        int count = (int)(height / 0.5f);
        for (int i = 0; i < count; i++)
        {
            // Every step is a solid block that starts 0.9 inside the wall, and only its front edge
            // moves back as i grows. With length 8 and 12 steps, the lowest ends at 8.3 and the
            // highest at about 0.97.
            float front = length * (count - i) / count + 0.6f;
            b.Box(i % 2 == 0 ? step : side, 0, height * i / count, front / 2 - 0.6f, width, height / count, front + 0.6f);
        }
        foreach (int e in new[] { -1, 1 })
        {
            float x = e * (width / 2 + 0.5f);
            b.Box(side, x, 0, length + 0.3f, 1.5f, 2, 1.5f, 0.85f, 0.12f);
            b.Beam(step, new(x - e * 0.1f, height + 0.2f, 0.4f), new(x - e * 0.1f, 0.7f, length + 0.3f), 1.1f);
            b.Lathe(Paint.Hex("#4E9F43"), x, 2, length + 0.3f, 6, (0.4f, 0), (0.9f, 0.7f), (0, 1.8f));
        }
    });
}
