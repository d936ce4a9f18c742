namespace Tarvenor.Content.Models.Buildings;

/// The marker of an empty building slot.
static class SlotMarker
{
    public static MeshBuilder Make()
    {
        var b = new MeshBuilder(11);
        Paint border = Paint.Hex("#F5DDAA"), soil = Paint.Hex("#D8AC70"), dark = Paint.Hex("#C99A5E"), cross = Paint.Hex("#FFF1CE");
        b.Box(Paint.Hex("#C99C66"), 0, -0.6f, 0, 19, 0.85f, 19, 0.985f, 0.25f);
        b.Floor((x, z) => MathF.Max(MathF.Abs(x), MathF.Abs(z)) > 7 ? border : soil.Mixed(dark, b.Random.Next()), 0.28f, 18, 18, 12);
        foreach (float x in new[] { -7.4f, 7.4f })
            foreach (float z in new[] { -7.4f, 7.4f })
            {
                b.Lathe(Paints.Wood, x, 0.2f, z, 5, (0.35f, 0), (0.3f, 2.2f));
                b.Lathe(Paints.Gold, x, 2.4f, z, 5, (0.45f, 0), (0, 0.8f));
            }
        b.Box(cross, 0, 0.2f, 0, 1.7f, 0.4f, 6);
        b.Box(cross, 0, 0.2f, 0, 6, 0.4f, 1.7f);
        b.Bake();
        return b;
    }
}
