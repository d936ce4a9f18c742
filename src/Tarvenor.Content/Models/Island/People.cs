/*
 * Builds simple figures from stacked six-sided shapes. Citizen makes a new builder with robe, head
 * and headcloth, and Recruit adds a spear to such a figure, so changes to Citizen affect both.
 */
namespace Tarvenor.Content.Models.Island;

/// <summary>The people in the city.</summary>
static class People
{
    public static MeshBuilder Citizen(Paint cloth)
    {
        var b = new MeshBuilder(8);
        b.Lathe(cloth, 0, 0, 0, 6, (0.5f, 0), (0.38f, 0.9f), (0.3f, 1.35f));
        b.Lathe(Paint.Hex("#A86A42"), 0, 1.35f, 0, 6, (0.2f, 0), (0.33f, 0.25f), (0.2f, 0.6f));
        // The headcloth starts at 1.72, below the top of the head at 1.95, and is wider than the
        // head there, so it encloses it.
        b.Lathe(Paints.Linen, 0, 1.72f, 0, 6, (0.36f, 0), (0.2f, 0.3f));
        return b;
    }

    /// <summary>Carries a spear that points forward.</summary>
    public static MeshBuilder Recruit()
    {
        var b = Citizen(Paints.Red);
        b.Beam(Paints.Wood, new(0.45f, 0.9f, -0.9f), new(0.3f, 1.6f, 1.3f), 0.12f);
        // The tip starts exactly where the shaft ends and continues in nearly the same direction,
        // towards positive z.
        b.Beam(Paints.Bronze, new(0.3f, 1.6f, 1.3f), new(0.27f, 1.73f, 1.7f), 0.2f);
        return b;
    }
}
