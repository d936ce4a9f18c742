namespace Tarvenor.Content.Models.Buildings;

/// <summary>Moving or temporary parts of buildings.</summary>
static class Fittings
{
    public static MeshBuilder SweepPost()
    {
        var b = new MeshBuilder(26);
        b.Beam(Paints.Wood, Vector3.Zero, new(0, 3.3f, 0), 0.3f);
        return b;
    }

    /// <summary>The arm of a well, with a stone at one end and a pot at the other.</summary>
    public static MeshBuilder Sweep()
    {
        var b = new MeshBuilder(27);
        b.Beam(Paints.Wood, new(-1.6f, 0, 0), new(2.6f, 0, 0), 0.24f);
        b.Box(Paints.Sandstone, -1.5f, -0.4f, 0, 0.8f, 0.8f, 0.8f, 1, 0.1f);
        b.Beam(Paints.Linen, new(2.5f, 0, 0), new(2.5f, -1.2f, 0), 0.08f);
        b.Lathe(Paints.Clay, 2.5f, -1.9f, 0, 6, (0.25f, 0), (0.45f, 0.35f), (0.3f, 0.7f));
        return b;
    }

    /// <summary>The decoration on both sides of the cage's stairs while it holds a captive.</summary>
    public static MeshBuilder CaptiveSign()
    {
        var b = new MeshBuilder(28);
        foreach (float x in new[] { -4.4f, 4.4f })
        {
            b.Beam(Paints.Wood, new(x, 0.5f, 8.8f), new(x, 7.4f, 8.8f), 0.3f);
            b.Box(Paints.Purple, x, 3.4f, 9, 2.4f, 3.4f, 0.2f);
            b.Lathe(Paints.Ember, x, 7.4f, 8.8f, 4, (0, 0), (0.7f, 0.7f), (0, 1.8f));
        }
        return b;
    }
}
