namespace Tarvenor.Content.Models.Buildings;

/// Goods beside storage buildings. They sink into their containers when the stock is low.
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

    /// The sign above a building that is ready for a new order.
    public static MeshBuilder Call()
    {
        var b = new MeshBuilder(25) { Vary = 0 };
        b.Lathe(Paint.Hex("#FFC53A", Surface.Glow), 0, 0, 0, 4, (0, 0), (1.5f, 1.7f), (0.9f, 2.2f), (0, 2.2f));
        b.Lathe(Paint.Hex("#FFF0B0", Surface.Glow), 0, 2.5f, 0, 4, (0, 0), (0.9f, 0.6f), (0, 1.1f));
        return b;
    }
}
