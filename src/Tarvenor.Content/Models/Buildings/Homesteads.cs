/*
 * Adds whole buildings of the outer ring to a mesh builder: a farm with its field, a brick kiln
 * with its yard, and a cluster of cubic houses. The constructor hands the builder and the style to
 * the base class, and the methods draw through B and the inherited helpers without returning
 * anything. Each method draws around the same origin, so two calls under one transform would put
 * the buildings into each other. No call depends on an earlier one.
 */
namespace Tarvenor.Content.Models.Buildings;

/// <summary>The residences, farms and kilns of the outer ring.</summary>
sealed class Homesteads(MeshBuilder b, BuildingStyle style) : Architecture(b, style)
{
    public void Farm()
    {
        Paint furrow = Paint.Hex("#8A6038"), soil = Paint.Hex("#A4743F");
        // The remainder keeps the sign of x, so Abs mirrors the pattern around x = 0. For example,
        // x = 3.2 and x = -3.2 both give 0.2 and become furrow, while x = 2.8 stays soil.
        B.Floor((x, _) => MathF.Abs(x % 3) < 0.4f ? furrow : soil, 0.1f, 17.6f, 17.6f, 10);
        // Row 0 is at the front (z = 7.6) and row 5 at z = -2.4. Eight plants reach x = 3.25, but
        // the house begins at x = 0.7, so the rows from 3 on stop after four plants, at x = -2.95.
        for (int row = 0; row < 6; row++)
            for (int i = 0; i < (row > 2 ? 4 : 8); i++)             // the house is behind the short rows
                B.Lathe(row % 2 == 0 ? Paint.Hex("#EBCB4B") : Paint.Hex("#86C044"), -7.6f + i * 1.55f,
                    0.1f, 7.6f - row * 2, 5, (0.5f, 0), (0.66f, 0.8f), (0, 1.5f));
        Block(4.4f, 0, -4.4f, 7.4f, 4, 6.6f);
        B.Box(Paints.Thatch, 4.4f, 4.8f, -4.4f, 7, 2.2f, 6.4f, 0.3f, 0.1f);
        Door(3.4f, 0, -1.1f, 1.8f, 2.6f);
        Window(6.4f, 1.6f, -1.2f);
        B.Awning(6.2f, 0, 1.2f, 4, 2.6f, Paints.Green);
        B.Box(Paints.Water, 7, 0.12f, 5.4f, 2, 0.12f, 6.6f);
        B.Jar(7.4f, 0, Paints.Clay);
    }

    public void BrickMaker()
    {
        B.Lathe(Paint.Hex("#C97B4E"), -3.2f, 0, -3, 10, (4.6f, 0), (4.5f, 2.6f), (3.4f, 5.2f), (1.7f, 6.8f), (1.5f, 9), (1.1f, 9));
        B.Lathe(Foot, -3.2f, 0, -3, 10, (4.9f, 0), (4.8f, 0.8f));
        // The band starts at radius 4.62, just outside the kiln wall, which would otherwise hide
        // it.
        B.Lathe(Band, -3.2f, 2.3f, -3, 10, (4.62f, 0), (4.5f, 0.6f));
        B.Box(Paints.Ember, -3.2f, 0.4f, 1.5f, 1.7f, 1.7f, 0.5f);
        B.Box(Trim, -3.2f, 0, 1.4f, 3, 2.6f, 0.5f, 0.9f);
        Block(5.2f, 0, -4.6f, 6, 3.8f, 6);
        B.Awning(5.2f, 0, 0, 6, 3, Paints.Teal);
        Paint brick = Paint.Hex("#CF6F45"), light = Paint.Hex("#E08A5A");
        // One counter gives column, row and layer by integer division: five columns, two rows,
        // three layers. Brick 17 has column 2, row 1 and layer 1, so it lies at x = -3.4, y =
        // 0.75, z = 6.6.
        for (int i = 0; i < 30; i++) B.Box(i % 3 == 0 ? light : brick, -6.4f + i % 5 * 1.5f, i / 10 * 0.75f, 5.2f + i / 5 % 2 * 1.4f, 1.35f, 0.7f, 1.2f);
        for (int i = 0; i < 8; i++) B.Box(light, 3.2f + i % 4 * 1.4f, 0, 5 + i / 4 * 1.6f, 1.1f, 0.4f, 1.3f);
    }

    /// <summary>Several cubes with roof terraces.</summary>
    public void Residence()
    {
        Block(-3.8f, 0, -3.6f, 8, 4.6f, 7.4f, 0.94f);
        Block(-4.8f, 5.4f, -4.4f, 5, 3, 4.6f, 0.94f);
        Block(4.4f, 0, -4.4f, 6.6f, 6, 6, 0.93f);
        Block(4.8f, 0, 3, 6, 3.6f, 5.6f, 0.94f);
        Block(-5, 0, 4.4f, 5, 3.2f, 4.4f, 0.94f);
        B.Dome(Cap, 4.4f, 6.9f, -4.4f, 2.2f, 8);
        Door(-3, 0, 0, 1.7f, 2.5f);
        Door(4.4f, 0, 5.7f, 1.5f, 2.3f);
        // Each window lies at or near the front face of its block. The third is at z = 6.6 because
        // its block is centred at 4.4 and is 4.4 deep; move both together.
        foreach (var (x, y, z) in new[] { (-5.8f, 2f, 0f), (4.4f, 3.4f, -1.5f), (-5, 1.3f, 6.6f), (6.2f, 1.5f, 5.7f) }) Window(x, y, z);
        B.Awning(-2.2f, 4.7f, -2, 3, 2.2f, Paints.Red);
        B.Awning(0, 0, 3.6f, 3, 2.4f, Paints.Yellow);
        B.Awning(5, 3.8f, 3, 3.6f, 2.4f, Paints.Teal);
        B.Lathe(Paints.Wood, 0.6f, 0, 7, 5, (0.2f, 0), (0.2f, 1));
        B.Jar(-1.6f, 7.2f, Paints.Clay);
        B.Bush(1.8f, 7.6f, 0.8f);
    }
}
