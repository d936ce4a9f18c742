/*
 * Builds the waterside structures in one mesh: a paved quay, the pier that continues it outwards,
 * and a separate landing stage. Make lowers all of them by 1.2 and turns only the landing stage,
 * by -96°. The helpers use distances from the city's centre along z, so quay and pier line up only
 * while their numbers agree.
 */
namespace Tarvenor.Content.Models.Island;

/// <summary>The quay and the pier in front of the palace.</summary>
static class Harbour
{
    static readonly Paint s_plank = Paint.Hex("#C08E58"), s_post = Paint.Hex("#7B5233");

    public static MeshBuilder Make()
    {
        var b = new MeshBuilder(6) { Vary = 0.03f };
        b.At(0, -1.2f, 0, 0, () =>
        {
            Quay(b);
            Pier(b);
        });
        b.At(0, -1.2f, 0, -96, () => LandingStage(b));
        return b;
    }

    /// <summary>The landing stage for the visitor's ship. The main pier is outside the picture when the city is viewed from the front.</summary>
    static void LandingStage(MeshBuilder b)
    {
        // The planks are 1.2 deep at steps of 1.3, which leaves gaps of 0.1.
        for (int i = 0; i < 13; i++) b.Box(i % 3 == 0 ? Paint.Hex("#A9784A") : s_plank, 0, -0.9f, 113 + i * 1.3f, 4, 0.4f, 1.2f);
        // The posts start at -9 and end at 0.4, which is 0.9 above the planks.
        foreach (int z in new[] { 118, 123, 128 })
            foreach (int side in new[] { -1, 1 }) b.Lathe(s_post, side * 2.1f, -9, z, 6, (0.4f, 0), (0.35f, 9.4f));
    }

    static void Quay(MeshBuilder b)
    {
        b.Box(Paint.Hex("#D9AE72"), 0, -6, 110, 34, 7.9f, 11, 0.985f, 0.25f);
        // The slabs lie on the quay's top, -6 + 7.9 = 1.9, in 17 columns and 5 rows with joints of
        // 0.06.
        for (int i = 0; i < 17; i++)
            for (int row = 0; row < 5; row++) b.Box(Ways.Slab(b), -16 + i * 2, 1.9f, 105.8f + row * 2, 1.94f, 0.2f, 1.94f);
        // Five steps lead down from the quay to the pier, whose planks start at z = 118.
        for (int i = 0; i < 5; i++) b.Box(Paint.Hex("#F7DDA8"), 0, 1.5f - i * 0.45f, 115.6f + i * 0.7f, 7, 0.45f, 0.9f);
        // Six crates stand in two rows of three, and three more on the back row. Crate 7, for
        // example, is in column 1, row 0 and layer 1, at y = 3.4.
        for (int i = 0; i < 9; i++)
            b.Box(i % 2 == 0 ? Paint.Hex("#D29A5C") : Paint.Hex("#B77A45"), -13 + i % 3 * 1.7f,
                2.1f + i / 6 * 1.3f, 108 + i / 3 % 2 * 1.6f, 1.4f, 1.3f, 1.4f, 1, 0.1f);
        foreach (int side in new[] { -1, 1 })
        {
            b.Box(Paints.Coping, side * 15.2f, 0.4f, 113.6f, 2.6f, 6.5f, 2.6f, 0.8f, 0.2f);
            b.Lathe(Paints.Flame, side * 15.2f, 6.9f, 113.6f, 6, (0.7f, 0), (0.7f, 0.6f), (0, 2));
        }
    }

    static void Pier(MeshBuilder b)
    {
        for (int i = 0; i < 16; i++)
        {
            float z = 118 + i * 1.3f;
            b.Box(i % 3 == 0 ? Paint.Hex("#A9784A") : s_plank, 0, -0.6f, z, 6, 0.4f, 1.2f);
            // Posts stand only at planks 1, 5, 9 and 13, the first at z = 119.3.
            if (i % 4 != 1) continue;
            foreach (int side in new[] { -1, 1 }) b.Lathe(s_post, side * 3.1f, -9, z, 6, (0.45f, 0), (0.4f, 9.9f));
        }
        // The wide head starts 0.05 lower but is 0.05 thicker, so its top is level with the planks
        // at -0.2.
        b.Box(s_plank, 0, -0.65f, 139, 22, 0.45f, 5);
        foreach (int x in new[] { -10, -4, 4, 10 }) b.Lathe(s_post, x, -9, 141, 6, (0.45f, 0), (0.4f, 10.2f));
    }
}
