/*
 * Builds the plant and rock meshes that are placed many times over the island. Each public method
 * fills its own MeshBuilder with shapes around the origin, where y = 0 is ground level, and
 * returns it for conversion to a mesh. Palm hangs its leaves with Frond, while FarPalm draws
 * simpler ones itself. Bush and Reed take positions from the builder's Random, so the order of
 * those draws is part of their shape.
 */
namespace Tarvenor.Content.Models.Island;

/// <summary>Plants and stones.</summary>
static class Plants
{
    /// <summary>There are three palms with increasing heights.</summary>
    public static MeshBuilder Palm(int look)
    {
        var b = new MeshBuilder(look);
        float height = 6.5f + look * 1.2f, lean = 0.5f + look * 0.5f;
        var top = Vector3.Zero;
        for (int i = 1; i <= 4; i++)
        {
            // The sideways offset grows with the square of i while the height grows evenly, so the
            // trunk curves. With a lean of 1 the joints are at 0.06, 0.25, 0.56 and 1.
            var next = new Vector3(lean * i * i / 16, height * i / 4, 0);
            b.Beam(i % 2 == 0 ? Paint.Hex("#A8794C") : Paint.Hex("#94653D"), top, next, 0.62f - 0.07f * i);
            top = next;
        }
        for (int i = 0; i < 8; i++) Frond(b, top, i * 45 + look * 57.3f, i % 2 == 0);
        b.Lathe(Paint.Hex("#D9822B"), top.X, top.Y - 0.6f, 0, 5, (0.2f, 0), (0.45f, 0.3f), (0.2f, 0.6f));
        b.Bake(0.5f, 0.5f, 3, height);
        return b;
    }

    /// <summary>A simplified palm for distant groves, where it is only a few pixels high.</summary>
    public static MeshBuilder FarPalm()
    {
        var b = new MeshBuilder(4);
        var top = new Vector3(0.6f, 7.6f, 0);
        b.Lathe(Paint.Hex("#94653D"), 0.3f, 0, 0, 3, (0.45f, 0), (0.3f, top.Y));
        for (int i = 0; i < 7; i++)
        {
            // Seven steps of 51.4 degrees almost close the circle (359.8). A leaf is one sheet
            // with four corners here, where Frond needs four sheets.
            Vector3 away = Ground.Polar(i * 51.4f, 3.2f), across = Ground.Polar(i * 51.4f + 90, 0.7f);
            b.Sheet(i % 2 == 0 ? Paint.Hex("#4C8F3A") : Paint.Hex("#76AE46"), false, top + away * 0.45f + across + new Vector3(0, 0.4f, 0),
                top + away - new Vector3(0, 0.8f, 0), top + away * 0.45f - across + new Vector3(0, 0.4f, 0), top);
        }
        return b;
    }

    /// <summary>Two leaves along a curved rib.</summary>
    static void Frond(MeshBuilder b, Vector3 top, float angle, bool low)
    {
        Vector3 away = Ground.Polar(angle, 1), across = Ground.Polar(angle + 90, 0.62f);
        Vector3 middle = top + away * 1.5f + new Vector3(0, 0.75f, 0), tip = top + away * 3.4f - new Vector3(0, low ? 1.1f : 0.3f, 0);
        var paint = low ? Paint.Hex("#4C8F3A") : Paint.Hex("#76AE46");
        foreach (var side in new[] { across, -across })
        {
            // The outer edge lies 0.35 below the rib, so the two halves form a ridge instead of a
            // flat leaf.
            var edge = middle + side - new Vector3(0, 0.35f, 0);
            b.Sheet(paint, false, top, middle, edge);
            b.Sheet(paint.Shaded(0.93f), false, middle, tip, edge);
        }
    }

    public static MeshBuilder Bush()
    {
        var b = new MeshBuilder(4);
        b.Lathe(Paint.Hex("#6CAB41"), 0, -0.1f, 0, 6, (0.8f, 0), (1.15f, 0.7f), (0.6f, 1.5f), (0, 1.7f));
        b.Lathe(Paint.Hex("#8CC252"), 0.9f, -0.1f, 0.5f, 5, (0.5f, 0), (0.75f, 0.5f), (0, 1.1f));
        for (int i = 0; i < 4; i++)
            b.Lathe(i % 2 == 0 ? Paints.Blossom : Paints.Yellow, b.Random.Range(-0.8f, 1.2f),
                b.Random.Range(0.7f, 1.3f), b.Random.Range(0.2f, 0.9f), 4, (0.22f, 0), (0, 0.25f));
        b.Bake(0.3f, 0.5f, 2, 2);
        return b;
    }

    public static MeshBuilder Rock()
    {
        var b = new MeshBuilder(6) { Vary = 0.07f };
        // Both lathes start at y = -1, so the lowest metre is buried and sloping ground does not
        // expose the base.
        b.Lathe(Paint.Hex("#C59A69"), 0, -1, 0, 6, (1.5f, 0), (1.7f, 1), (1.1f, 1.9f), (0.3f, 2.2f));
        b.Lathe(Paint.Hex("#B98A5B"), 1.5f, -1, 0.6f, 5, (0.9f, 0), (0.9f, 0.9f), (0.4f, 1.5f));
        return b;
    }

    public static MeshBuilder Reed()
    {
        var b = new MeshBuilder(7);
        for (int i = 0; i < 9; i++)
        {
            float x = b.Random.Range(-0.9f, 0.9f), z = b.Random.Range(-0.9f, 0.9f), height = b.Random.Range(1.6f, 3.2f);
            // The root is 0.5 below the ground, and the tip is 1.4 times as far from the centre,
            // which fans the blades out: a root at x = 0.5 ends at 0.7.
            b.Sheet(i % 2 == 0 ? Paint.Hex("#7DAF48") : Paint.Hex("#A4C65A"), true, new(x - 0.12f, -0.5f, z),
                new(x + 0.12f, -0.5f, z), new(x * 1.4f, height, z * 1.4f));
        }
        return b;
    }
}
