/*
 * Builds two small groups of buildings, a hamlet and a farm with fields, which Scatter places on
 * the far banks. Both methods assemble plain boxes through House and call Bake after the last
 * shape.
 */
namespace Tarvenor.Content.Models.Island;

/// <summary>Houses on the distant banks. They are only displayed at the size of a thumbnail.</summary>
static class Village
{
    public static MeshBuilder Houses()
    {
        var b = new MeshBuilder(12);
        House(b, -5, -4, 8, 5, Paints.Teal);
        House(b, 5, -3, 6.5f, 7, Paints.Red);
        House(b, 4, 5, 7, 4, Paints.Blue);
        House(b, -5, 5, 5.5f, 3.4f, Paints.Teal);
        b.Lathe(Paints.Thatch, 5, 8.4f, -3, 6, (2.4f, 0), (1.9f, 1.5f), (0, 2.5f));
        b.Bake();
        return b;
    }

    public static MeshBuilder Farm()
    {
        var b = new MeshBuilder(13);
        b.Box(Paint.Hex("#A4743F"), 0, -0.4f, 0, 17, 0.6f, 17, 0.98f);
        // The strips are 1.4 deep at intervals of 2.6, which leaves furrows of 1.2 between the two
        // crops.
        for (int i = 0; i < 5; i++) b.Box(i % 2 == 0 ? Paint.Hex("#EBCB4B") : Paint.Hex("#86C044"), -3, 0.2f, 7 - i * 2.6f, 9, 1, 1.4f, 0.7f);
        House(b, 5, -4, 6.5f, 4, Paints.Green);
        b.Bake();
        return b;
    }

    static void House(MeshBuilder b, float x, float z, float width, float height, Paint band)
    {
        b.Box(Paint.Hex("#E6B880"), x, 0, z, width, height, width * 0.9f, 0.92f);
        // The walls narrow to 0.92 at the top, so a band of 0.95 stands out slightly.
        b.Box(band, x, height - 1.1f, z, width * 0.95f, 0.7f, width * 0.86f);
        b.Box(Paint.Hex("#F7DAA2"), x, height, z, width, 0.7f, width * 0.9f);
        // The door is centred just inside the front wall, and its thickness makes it protrude.
        b.Box(Paints.Dark, x, 0, z + width * 0.44f, 1.3f, 2.2f, 0.3f);
    }
}
