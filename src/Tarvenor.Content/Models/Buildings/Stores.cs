namespace Tarvenor.Content.Models.Buildings;

/// <summary>Goods beside storage buildings. They sink into their containers when the stock is low.</summary>
static class Stores
{
    public static MeshBuilder Bin()
    {
        const float half = 1.9f, high = 1.1f;
        var b = new MeshBuilder(21);
        b.Box(Paints.Dark, 0, 0, 0, 2 * half, 0.1f, 2 * half);
        for (int side = 0; side < 4; side++) b.At(0, 0, 0, side * 90, () => b.Box(Paints.Plank, 0, 0, half, 2 * half + 0.3f, high, 0.3f));
        b.Bake();
        return b;
    }

    public static MeshBuilder Grain()
    {
        var b = new MeshBuilder(22);
        b.Lathe(Paint.Hex("#EBC24B"), 0, 0, 0, 8, (1.75f, 0), (1.7f, 0.9f), (1.1f, 1.7f), (0, 2.3f));
        return b;
    }

    public static MeshBuilder Bricks()
    {
        Paint brick = Paint.Hex("#CF6F45"), light = Paint.Hex("#E08A5A");
        var b = new MeshBuilder(23);
        for (int layer = 0; layer < 4; layer++)
            for (int i = 0; i < 6; i++)
                b.At(0, layer * 0.6f, 0, layer % 2 * 90,
                    () => b.Box((i + layer) % 3 == 0 ? light : brick, -0.8f + i % 2 * 1.6f, 0, -1.1f + i / 2 * 1.1f, 1.5f, 0.56f, 1));
        return b;
    }

    public static MeshBuilder Coins()
    {
        var b = new MeshBuilder(24);
        for (int i = 0; i < 4; i++) b.Lathe(Paints.Gold, -6.4f + i * 4.2f, 0, 0, 7, (1.1f, 0), (0.7f, 0.7f), (0, 1.2f));
        return b;
    }

    /// <summary>The sign above a building that is ready for a new order: an exclamation mark with a dark rim. It is round, because it turns.</summary>
    public static MeshBuilder Call()
    {
        const int sides = 12;
        Paint face = Paint.Hex("#FFC53A", Surface.Glow), rim = Paint.Hex("#101A45", Surface.Glow);
        MeshBuilder b = new(25) { Vary = 0 }, hull = new() { Vary = 0 };
        b.Lathe(face, 0, 0, 0, sides, (0, 0), (0.42f, 0.12f), (0.6f, 0.55f), (0.42f, 0.98f), (0, 1.1f));
        b.Lathe(face, 0, 0, 0, sides, (0, 1.6f), (0.38f, 1.64f), (0.76f, 3.6f), (0.5f, 4), (0, 4.1f));
        hull.Lathe(rim, 0, 0, 0, sides, (0, -0.24f), (0.62f, -0.1f), (0.86f, 0.55f), (0.62f, 1.2f), (0, 1.34f));
        hull.Lathe(rim, 0, 0, 0, sides, (0, 1.36f), (0.58f, 1.42f), (1.03f, 3.64f), (0.68f, 4.24f), (0, 4.36f));
        b.Add(hull, Matrix4x4.CreateScale(-1, 1, 1));        // Mirroring turns its faces inwards, so only the far side is seen, around the mark.
        return b;
    }
}
