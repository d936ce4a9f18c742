/*
 * Shapes the landscape around the origin from one height function. Ground turns Height into the
 * land mesh, coloured by PaintOf, and Path lays its stones on the same heights; Water receives the
 * function too. A change to Height therefore moves land, path and water together, but not the
 * house or the pier, whose coordinates are fixed.
 */
namespace Tarvenor.Gallery.Island;

/// <summary>The island, the river bed around it and the far banks. The water lies at height 0.</summary>
static class Land
{
    /// <summary>Of the flat middle, and of the beach around it.</summary>
    public const float Top = 2, Flat = 23, Shore = 33;
    const float DEEP = 8;

    public static float Height(float x, float z)
    {
        float far = MathF.Sqrt(x * x + z * z), shore = Shore + 5 * Noise.At(x * 0.07f + 9, z * 0.07f + 9);
        // Level at 2 up to Flat, then falling evenly to -0.4 at the shore line, which puts the
        // beach's edge just under water.
        float island = Top - MathF.Max(0, (far - Flat) / (shore - Flat)) * (Top + 0.4f);
        float bank = 150 + 70 * Noise.At(x * 0.008f + 5, z * 0.008f + 9), land = (far - bank) * 0.09f;
        // Above 2 the bank rises at 35 percent of its slope: 4 becomes 2.7.
        if (land > 2) land = 2 + (land - 2) * 0.35f;
        if (far > bank + 60) land += MathF.Min(1, (far - bank - 60) / 200) * MathF.Pow(Noise.At(x * 0.013f, z * 0.013f + 7), 2) * 30;
        if (far > 620) land += MathF.Min(1, (far - 620) / 250) * MathF.Pow(Noise.At(x * 0.006f + 40, z * 0.006f + 40), 2) * 70;
        // Islets rise above water only where the noise exceeds 19 / 24, about 0.79. Nearer than 70
        // they are pushed down, by 8 at a distance of 50, which keeps the water near the island
        // open.
        float islet = Noise.At(x * 0.028f + 11, z * 0.028f + 3) * 24 - 19 + MathF.Min(0, (far - 70) * 0.4f);
        // The highest shape wins, and the river bed is never lower than -8.
        return MathF.Max(MathF.Max(island, land), MathF.Max(islet, -DEEP));
    }

    public static Mesh Ground()
    {
        var b = new MeshBuilder(9) { Vary = 0.03f };
        b.Land([.. Engine.Ground.Radii(0.01f, 44, 1.3f), .. Engine.Ground.Radii(47, 1100, 4, 1.075f)], 180, Height, PaintOf);
        Path(b);
        return b.ToMesh("island");
    }

    public static Mesh Water() =>
        Engine.Ground.Water("river", [.. Engine.Ground.Radii(24, 48, 0.9f), .. Engine.Ground.Radii(50, 1100, 4, 1.075f)], 180, 0, DEEP, Height);

    static Paint? PaintOf(Vector3 at, Vector3 normal)
    {
        float far = MathF.Sqrt(at.X * at.X + at.Z * at.Z),
            patch = Noise.At(at.X * 0.09f + 50, at.Z * 0.09f + 50) * 0.7f + Noise.At(at.X * 0.3f + 50, at.Z * 0.3f) * 0.3f;
        // The first match decides, so the order counts: the distance test stands before the wet
        // sand, and low ground beyond 620 fades into haze instead.
        if (at.Y < -5) return null;
        if (far > 620) return Paints.FarDune.Mixed(Paints.Haze, (far - 620) / 180);
        if (at.Y < 0.5f) return Paints.WetSand.Mixed(Paints.Sand, (at.Y + 1.5f) / 1.9f);
        if (far < 60) return Paints.Sand.Mixed(Paints.Grass, (Flat + 5 - far) / 4 + patch * 2 - 0.6f).Mixed(Paints.DarkGrass, patch * 3 - 1.5f);
        if (at.Y < 9 && Noise.At(at.X * 0.03f, at.Z * 0.03f) > 0.32f) return Paints.Grass.Mixed(Paints.DarkGrass, Noise.At(at.X * 0.05f + 3, at.Z * 0.05f));
        return normal.Y < 0.88f ? Paints.Rock : Paints.Dune;
    }

    /// <summary>A paved place before the house and the way from it to the pier.</summary>
    static void Path(MeshBuilder b)
    {
        for (float z = 8; z < 27; z += 1.3f)
            for (int i = -2; i < 2; i++)
            {
                // Four stones side by side cover x from -5.2 to 5.2 before the house and, from z
                // 15 on, half of that. Each lies level, 0.12 above the lower of two heights taken
                // along its left edge.
                float wide = z < 15 ? 2.6f : 1.3f, x = i * wide, y = MathF.Min(Height(x, z), Height(x, z + 1.3f)) + 0.12f;
                var paint = b.Random.Next() < 0.3f ? Paints.OldStone : Paints.Stone;
                b.Face(paint, new(x, y - 5, z), new(x, y, z), new(x + wide, y, z), new(x + wide, y, z + 1.3f), new(x, y, z + 1.3f));
            }
    }
}
