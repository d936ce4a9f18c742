namespace Tarvenor.Content.Maps;

/// <summary>Grass, reeds and water plants. Their leaves have vertical normals like the ground, because they would look like black thorns otherwise.</summary>
static class SmallPlants
{
    public static void Tuft(this MeshBuilder b, Paint paint, Vector3 at)
    {
        for (int i = 0; i < 4; i++)
        {
            var way = Ground.Polar(i * 90 + b.Random.Range(0, 60f), 0.03f);
            b.Blade(paint.Shaded(i % 2 == 0 ? 0.84f : 1), at + way, way * 1.5f + Vector3.UnitY * b.Random.Range(0.08f, 0.13f));
        }
    }

    public static void Reeds(this MeshBuilder b, Vector3 at)
    {
        for (int i = 0; i < 8; i++)
        {
            var way = Ground.Polar(i * 137, 0.03f + 0.018f * i);
            var rise = way * 0.5f + Vector3.UnitY * (0.3f + 0.06f * (i % 4));
            b.Blade(Paint.Hex(i % 2 == 0 ? "#6FAE4C" : "#93BF58"), at + way, rise);
            if (i % 3 == 0) b.Blade(Paint.Hex("#9A6236"), at + way + rise * 1.1f, rise * -0.3f);
        }
    }

    /// <summary>Three floating leaves and a blossom.</summary>
    public static void LilyPads(this MeshBuilder b, Vector3 at, float size) => b.At(at.X, at.Y, at.Z, b.Random.Range(0, 360f), () =>
    {
        foreach (var (x, z, radius) in new[] { (0f, 0f, 0.12f), (0.22f, 0.07f, 0.09f), (0.08f, -0.19f, 0.075f) })
            b.Face(Paint.Hex("#62BF70"), -Vector3.UnitY,
                [new(x, 0, z), .. Enumerable.Range(0, 7).Select(i => new Vector3(x, 0, z) + Ground.Polar(i * 52, radius))]);
        for (int i = 0; i < 5; i++)
            b.Face(Paint.Hex(i % 2 == 0 ? "#FFD1E3" : "#FF9CC4"), -Vector3.UnitY,
                Vector3.Zero, Ground.Polar(i * 72 - 30, 0.045f, 0.03f), Ground.Polar(i * 72, 0.08f, 0.06f), Ground.Polar(i * 72 + 30, 0.045f, 0.03f));
    }, size);

    /// <summary>Long, drooping leaves that start at one point, for palms and ferns.</summary>
    public static void Fronds(this MeshBuilder b, Paint paint, Vector3 at, float length, int count)
    {
        float start = b.Random.Range(0, 360f);
        for (int i = 0; i < count; i++)
        {
            float angle = start + i * 360f / count;
            Vector3 middle = at + Ground.Polar(angle, length * 0.52f, length * 0.2f), tip = at + Ground.Polar(angle, length, -length * 0.25f);
            var side = Ground.Polar(angle + 90, length * 0.19f);
            var leaf = paint.Shaded(i % 2 == 0 ? 0.9f : 1.12f);
            b.Face(leaf, at - Vector3.UnitY, at, middle + side, middle - side);
            b.Face(leaf, at - Vector3.UnitY, middle + side, tip, middle - side);
        }
    }

    /// <summary>Wide along both axes, so that it is visible for every rotation of its tile.</summary>
    static void Blade(this MeshBuilder b, Paint paint, Vector3 foot, Vector3 rise)
    {
        var half = new Vector3(0.019f, 0, 0.008f);
        b.Sheet(paint, litFromAbove: true, foot - half, foot + half, foot + rise);
    }
}
