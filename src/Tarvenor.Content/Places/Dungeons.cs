/*
 * Places a glowing gate before a rounded rock, which grows with the look from 0.44 to 0.6 for
 * looks 1 to 3. The parts beside the gate are made in one loop, where side is -1 or 1 and mirrors
 * x.
 */
using static Tarvenor.Content.Places.PlaceParts;

namespace Tarvenor.Content.Places;

/// <summary>A gate in a rock with a violet glow. Dungeons with higher levels have additional crystals and horns.</summary>
static class Dungeons
{
    static readonly Paint s_rock = Paint.Hex("#8C7FA3"), s_pillar = Paint.Hex("#B9AED0"), s_lintel = Paint.Hex("#CFC5E6"),
        s_deep = Paint.Hex("#7A3BE0", Surface.Glow), s_bright = Paint.Hex("#CFA2FF", Surface.Glow);

    public static void Draw(MeshBuilder b, int look)
    {
        float height = 0.36f + look * 0.08f;
        b.Ball(s_rock, new(0, 0.12f, 0.14f), new(0.45f, height, 0.34f), 7, 4, 0.18f);
        b.Box(s_lintel, 0, 0.36f, -0.24f, 0.52f, 0.1f, 0.17f, taper: 0.85f);
        b.Box(s_deep, 0, 0, -0.22f, 0.25f, 0.37f, 0.1f);
        // Its front is at z = -0.285 and that of the deeper glow at -0.27, so the bright core
        // isn't hidden.
        b.Box(s_bright, 0, 0, -0.275f, 0.15f, 0.27f, 0.02f, taper: 0.7f);
        b.Box(s_rock, 0, 0, -0.37f, 0.34f, 0.04f, 0.2f);
        foreach (int side in new[] { -1, 1 })
        {
            // Here side changes the height as well: 0.24 on the left and 0.3 on the right, which
            // breaks the symmetry.
            b.Ball(s_rock.Shaded(0.92f), new(side * 0.33f, 0.05f, 0), new(0.18f, 0.27f + side * 0.03f, 0.19f), 5, 3, 0.25f);
            b.Box(s_pillar, side * 0.17f, 0, -0.25f, 0.1f, 0.38f, 0.13f);
            b.Box(s_pillar, side * 0.4f, 0, -0.32f, 0.09f, 0.2f, 0.09f, taper: 0.8f);
            b.Box(s_bright, side * 0.4f, 0.2f, -0.32f, 0.1f, 0.11f, 0.1f, taper: 0);
            // A crystal from look 2 on. The last radius of 0 closes the tube to a point, as it
            // does for the horns of look 3.
            if (look > 1)
                b.Tube(s_deep, 5, (new(side * 0.28f, 0.25f, 0.12f), 0.08f), (new(side * 0.37f, 0.52f, 0.12f), 0.06f), (new(side * 0.41f, 0.64f, 0.12f), 0));
            if (look > 2)
                b.Tube(Stone, 5, (new(side * 0.17f, 0.44f, -0.24f), 0.05f), (new(side * 0.27f, 0.57f, -0.24f), 0.04f), (new(side * 0.21f, 0.76f, -0.24f), 0));
        }
    }
}
