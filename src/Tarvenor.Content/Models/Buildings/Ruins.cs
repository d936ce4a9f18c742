/*
 * Builds one of several ruin variants as a finished mesh. Make creates the builder, lets the
 * private helpers add two walls from a common corner, a standing or fallen column, rubble and
 * bushes, then bakes and returns it. The helpers share only the builder, including its random
 * numbers, so their order affects the result. Everything is placed near the edge of the slot.
 */
namespace Tarvenor.Content.Models.Buildings;

/// <summary>The remains of older houses on an empty building slot. The centre stays free for the slot marker.</summary>
static class Ruins
{
    /// <summary>The distance of the walls from the centre of the slot.</summary>
    const float EDGE = 6.2f;

    /// <param name="look">From 1 to `CitySlots.RuinModels`.</param>
    public static MeshBuilder Make(int look)
    {
        var b = new MeshBuilder(40 + look) { Vary = 0.08f };
        // Lifts the ruins to 0.28, the height at which SlotMarker lays its floor. Change both
        // together.
        b.At(0, 0.28f, 0, 0, () =>
        {
            // Both walls start at the same corner, and their heights fall away from it. Look 2 has
            // the longer wall along x, look 1 the longer one along z; any other value takes the
            // last choice, as 3 does.
            Wall(b, new(-EDGE, -EDGE), 0, look == 2 ? [5, 4.1f, 2.4f, 1] : [4.2f, 2.6f, 0.9f]);
            Wall(b, new(-EDGE, -EDGE), -90, look == 1 ? [3.6f, 2.2f, 1.3f, 0.6f] : [3.2f, 1.4f]);
            if (look != 2) Column(b, EDGE - 0.4f, -EDGE + 0.6f, height: look == 1 ? 6 : 3.2f);
            if (look != 1) FallenDrums(b, look == 2 ? new(5.2f, -5.4f) : new(-4.6f, 5.6f), turn: look == 2 ? 25 : 100);
            // Look 3 has its fallen drums near (-4.6, 5.6), so its rubble goes to the opposite x
            // side.
            Rubble(b, look == 3 ? new(5.4f, 5) : new(-5.2f, 5.2f));
            b.Bush(EDGE - 0.2f, look == 2 ? 5.6f : -3.4f, 0.6f, y: 0);
            b.Bush(-EDGE + 1.1f, -EDGE + 1.2f, 0.45f, y: 0);
        });
        b.Bake(strength: 0.5f);
        return b;
    }

    /// <summary>Adjacent blocks along the local x axis, one for each height.</summary>
    static void Wall(MeshBuilder b, Vector2 corner, float turn, float[] heights) => b.At(corner.X, 0, corner.Y, turn, () =>
    {
        const float LENGTH = 1.9f, THICKNESS = 1.5f;
        for (int i = 0; i < heights.Length; i++)
            b.Box(i % 2 == 0 ? Paints.Sandstone : Paints.OldPaving, i * LENGTH, 0, 0, LENGTH - 0.06f, heights[i], THICKNESS, 0.96f, 0.12f);
    });

    static void Column(MeshBuilder b, float x, float z, float height)
    {
        b.Box(Paints.OldPaving, x, 0, z, 2.3f, 0.5f, 2.3f, 1, 0.1f);
        // The profile rises to height + 0.3 and then dips to height + 0.1 at the axis, which
        // leaves a hollow, broken top. These heights count from the plinth at 0.5.
        b.Lathe(Paints.Coping, x, 0.5f, z, 8, (0.9f, 0), (0.76f, height), (0.4f, height + 0.3f), (0, height + 0.1f));
    }

    /// <summary>Two pieces of a fallen column.</summary>
    static void FallenDrums(MeshBuilder b, Vector2 at, float turn) => b.At(at.X, 0.8f, at.Y, turn, () =>
    {
        const float LENGTH = 1.8f;
        // The rotation comes first and lays the drum's upright axis along z; the translation then
        // moves it. The drums cover z = -1.8 to 0 and 0.3 to 2.1, the second one shifted sideways
        // by 0.25.
        for (int i = 0; i < 2; i++)
            b.At(Matrix4x4.CreateRotationX(MathF.PI / 2) * Matrix4x4.CreateTranslation(0.25f * i, 0, i * (LENGTH + 0.3f) - LENGTH), () =>
                b.Lathe(Paints.Coping, 0, 0, 0, 8, (0, 0), (0.82f, 0), (0.82f, LENGTH), (0, LENGTH)));
    });

    static void Rubble(MeshBuilder b, Vector2 at)
    {
        for (int i = 0; i < 4; i++)
        {
            // Size, position and turn are drawn from the builder's random numbers in this order.
            // An added or removed draw changes the stones that follow.
            float size = b.Random.Range(0.8f, 1.5f);
            b.At(at.X + b.Random.Range(-1f, 1), 0, at.Y + b.Random.Range(-1f, 1), b.Random.Range(0f, 90), () =>
                b.Box(i % 2 == 0 ? Paints.OldPaving : Paints.Sandstone, 0, 0, 0, size, size * 0.6f, size * 0.8f, 0.85f, 0.08f));
        }
    }
}
