/*
 * Builds the scaffold around a building, and a crane with a stack of stones. Side draws the
 * scaffold's side at +z, and Scaffold turns it to all four directions, so each side must leave its
 * right corner to the next one. Both models start at a height of 0.4, where the slab of a
 * building's plot ends.
 */
namespace Tarvenor.Content.Models.Buildings;

/// <summary>The models around a building during construction.</summary>
static class ConstructionSite
{
    const float HALF = 9.5f, HEIGHT = 10.5f, PLANK = 1.7f;

    /// <summary>
    /// The first two heights carry planks and a rail, the last one only a rail.
    /// </summary>
    static readonly float[] s_floors = [3.4f, 6.8f, 10.1f];
    static readonly Paint s_pole = Paint.Hex("#A8703E"), s_plank = Paint.Hex("#D6A262");

    /// <summary>The scaffold that is shown first.</summary>
    public static MeshBuilder Scaffold()
    {
        var b = new MeshBuilder(3) { Vary = 0.08f };
        for (int side = 0; side < 4; side++) b.At(0, 0.4f, 0, side * 90, () => Side(b, isFront: side == 0));
        b.Bake(strength: 0.3f);
        return b;
    }

    static void Side(MeshBuilder b, bool isFront)
    {
        const int POLES = 3;
        const float STEP = 2 * HALF / POLES;
        // Poles stand at -9.5, -3.17 and 3.17. The one at 9.5 is missing on purpose, since the
        // neighbouring side sets it as its own first pole.
        for (int i = 0; i < POLES; i++) b.Beam(s_pole, new(-HALF + i * STEP, 0, HALF), new(-HALF + i * STEP, HEIGHT, HALF), 0.36f);
        foreach (float y in s_floors) b.Beam(s_pole, new(-HALF - 0.7f, y, HALF), new(HALF + 0.7f, y, HALF), 0.28f);
        // the lower front is open, so that the door stays visible
        if (!isFront) b.Box(s_plank, 0, s_floors[0] + 0.1f, HALF - PLANK / 2, 2 * HALF, 0.2f, PLANK);
        // At the front, the planks cover only the half from -9.5 to 0.
        b.Box(s_plank, isFront ? -HALF / 2 : 0, s_floors[1] + 0.1f, HALF - PLANK / 2, isFront ? HALF : 2 * HALF, 0.2f, PLANK);
        // Braces the first and the last of the three fields and leaves the middle one open.
        for (int i = 0; i < POLES; i += 2)
            b.Beam(s_plank, new(-HALF + i * STEP, 0.2f, HALF + 0.2f), new(-HALF + (i + 1) * STEP, s_floors[1], HALF + 0.2f), 0.2f);
    }

    /// <summary>A crane with its load.</summary>
    public static MeshBuilder Yard()
    {
        var b = new MeshBuilder(4);
        var stone = Paint.Hex("#F7DAA2");
        b.At(0, 0.4f, 0, 0, () =>
        {
            b.Beam(Paints.Wood, new(8.6f, 0, 8.6f), new(7, 16, 5.4f), 0.44f);
            b.Beam(Paints.Wood, new(10, 13.4f, 7), new(1.6f, 18.6f, 3.4f), 0.36f);
            b.Beam(Paint.Hex("#E9D7A8"), new(1.7f, 18.4f, 3.5f), new(1.7f, 14.4f, 3.5f), 0.1f);
            b.Box(stone, 1.7f, 13, 3.5f, 1.7f, 1.3f, 1.7f, 1, 0.12f);
            // Four stones lie at the bottom and three on top. The distance of 1.75 leaves gaps of
            // 0.2 between them.
            for (int i = 0; i < 7; i++) b.Box(i % 2 == 0 ? stone : Paints.Sandstone, -7.6f + i % 4 * 1.75f, i / 4, 8.4f, 1.55f, 1, 1.3f, 1, 0.1f);
        });
        b.Bake();
        return b;
    }
}
