namespace Tarvenor.Content.Models.Island;

/// <summary>The shape of the terrain: an island with three circular terraces, islets, and distant banks with dunes and hills.</summary>
static class Shape
{
    /// <summary>The radii of the terrace walls and of the island's edge.</summary>
    public const float InnerWall = 59.9f, OuterWall = 82.6f, Rim = 105.5f;
    public const float InnerHeight = 12, MiddleHeight = 6, OuterHeight = 1;
    public const float Water = -4.56f, Bed = -14, FarHills = 850, End = 1500;

    /// <summary>Stairs in the outer wall are placed between two slots of the ring below.</summary>
    public const int OuterSlots = 19;

    /// <summary>The height of the terrain outside the city wall.</summary>
    public static float HeightAt(float x, float z)
    {
        float far = MathF.Sqrt(x * x + z * z);
        return MathF.Max(MathF.Max(Beach(x, z, far), Bank(x, z, far)), MathF.Max(Islet(x, z, far), Bed));
    }

    static float Beach(float x, float z, float far)
    {
        float shore = 113 + 5 * Noise.At(x * 0.06f, z * 0.06f);
        return 1.2f - (far - Rim) / (shore - Rim) * 5.8f;
    }

    static float Bank(float x, float z, float far)
    {
        float begin = 235 + 90 * Noise.At(x * 0.006f + 5, z * 0.006f + 9), height = (far - begin) * 0.09f - 4.6f;
        if (height > -2) height = -2 + (height + 2) * 0.35f;
        if (far > begin + 60) height += MathF.Min(1, (far - begin - 60) / 200) * MathF.Pow(Noise.At(x * 0.013f, z * 0.013f), 2) * 34;
        if (far > FarHills) height += MathF.Min(1, (far - FarHills) / 250) * MathF.Pow(Noise.At(x * 0.0055f + 40, z * 0.0055f), 2) * 70;
        return height;
    }

    static float Islet(float x, float z, float far) => Noise.At(x * 0.021f + 11, z * 0.021f + 3) * 30 - 25.5f + MathF.Min(0, (far - 145) * 0.4f);

    /// <summary>The height of the terrace at a distance from the centre.</summary>
    public static float TerraceAt(float far) => far < InnerWall ? InnerHeight : far < OuterWall ? MiddleHeight : OuterHeight;

    /// <summary>The transformation for a polar position around the pyramid, in degrees and metres. `turn` is an additional rotation.</summary>
    public static Matrix4x4 Place(float angle, float far, float height, float turn = 0, float scale = 1) =>
        MeshBuilder.Place(Ground.Polar(angle, far, height), angle + turn, scale);
}
