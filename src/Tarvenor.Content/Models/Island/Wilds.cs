/*
 * Builds the terrain outside the city wall and the water over it. Land and River both take their
 * heights from Shape.HeightAt, and PaintOf colours the land by height above the water, distance,
 * slope and noise. Both use fine rings near the city and coarser ones further out.
 */
namespace Tarvenor.Content.Models.Island;

/// <summary>The landscape around the city, and the river.</summary>
static class Wilds
{
    static readonly Paint s_dune = Paint.Hex("#EACB8C"), s_deepSand = Paint.Hex("#D6A562"), s_wet = Paint.Hex("#B9935C"), s_shore = Paint.Hex("#E9CB90");

    public static MeshBuilder Land()
    {
        var b = new MeshBuilder(9) { Vary = 0.035f };
        b.Land([.. Ground.Radii(Shape.Rim, 128, 1.5f), .. Ground.Radii(130, Shape.End, 5, 1.065f)], 240, Shape.HeightAt, PaintOf);
        return b;
    }

    public static Mesh River() =>
        Ground.Water("river", [.. Ground.Radii(Shape.Rim - 1, 132, 1.1f), .. Ground.Radii(134, Shape.End, 5, 1.065f)], 300, Shape.Water, 8, Shape.HeightAt);

    /// <summary>
    /// The order of the tests matters: distant land gets its haze before shore or grass is
    /// considered. The wet colour changes to the shore colour between 1.5 below and 0.4 above the
    /// water. Slopes steeper than about 28 degrees become rock.
    /// </summary>
    static Paint? PaintOf(Vector3 at, Vector3 normal)
    {
        float above = at.Y - Shape.Water, far = MathF.Sqrt(at.X * at.X + at.Z * at.Z), patch = Noise.At(at.X * 0.03f, at.Z * 0.03f);
        if (above < -4.5f) return null;
        if (far > 840) return Paint.Hex("#C59A74").Mixed(Paint.Hex("#8F86AE"), (far - 840) / 180);
        if (above < 0.4f) return s_wet.Mixed(s_shore, (above + 1.5f) / 1.9f);
        var sand = s_dune.Mixed(s_deepSand, Noise.At(at.X * 0.2f, at.Z * 0.2f));
        if (far < 130) return patch > 0.45f && above > 1.6f ? Paints.Grass.Mixed(Paints.DeepGrass, patch) : sand;
        if (above < 9 && patch > 0.32f) return Paint.Hex("#9DB65C").Mixed(Paint.Hex("#56894A"), Noise.At(at.X * 0.05f + 3, at.Z * 0.05f));
        return normal.Y < 0.88f ? Paint.Hex("#C98F58") : sand.Mixed(Paint.Hex("#F5DFAE"), above / 60);
    }
}
