/*
 * Builds the river boats on one common hull. Sailboat and Barge take a fresh hull from Hull, add
 * their parts and return that same builder. VisitorShip draws at the normal scale, too, then
 * copies the result at double size into a second builder. Local functions compute the points of
 * sails and hull, so that adjoining surfaces use identical edges.
 */
namespace Tarvenor.Content.Models.Island;

/// <summary>The boats on the river.</summary>
static class Boats
{
    public static MeshBuilder Sailboat()
    {
        var b = Hull();
        b.Beam(Paint.Hex("#7B5233"), new(0, 0.4f, 0.6f), new(0, 8, 0.6f), 0.24f);
        b.Beam(Paint.Hex("#9A6B40"), new(0, 1.9f, 4), new(0, 10.4f, -2), 0.2f);
        Vector3 top = new(0, 10.2f, -1.9f), front = new(0, 1.9f, 3.8f), back = new(0.3f, 1.7f, -3.6f);
        // Three triangles fan out from the top, and neighbours share a seam.
        for (int i = 0; i < 3; i++) b.Sheet(i == 1 ? Paints.Cloth : Paints.Linen, false, top, Seam(i), Seam(i + 1));
        return b;

        // the sail is curved by the wind
        Vector3 Seam(int i) => Vector3.Lerp(front, back, i / 3f) + new Vector3(i is 1 or 2 ? 0.9f : 0, 0, 0);
    }

    public static MeshBuilder Barge()
    {
        var b = Hull();
        b.Box(Paints.Teal, 0, 0.5f, -0.6f, 1.9f, 1.7f, 2.6f, 0.85f, 0.1f);
        b.Box(Paint.Hex("#D9A05C"), 0, 0.5f, 2, 1, 0.9f, 1);
        return b;
    }

    /// <summary>The visitor's ship, which is twice as large as the other boats and carries the chest on deck.</summary>
    public static MeshBuilder VisitorShip()
    {
        const int stripes = 5;
        var deck = Hull();
        deck.Beam(Paint.Hex("#7B5233"), new(0, 0.4f, 0.4f), new(0, 8.4f, 0.4f), 0.22f);
        // The yards lie at 3 and 7.6, the lower and upper edges of the sail below.
        foreach (float y in new[] { 3f, 7.6f }) deck.Beam(Paint.Hex("#9A6B40"), SailEdge(0, y), SailEdge(stripes, y), 0.16f);
        for (int i = 0; i < stripes; i++)
            deck.Sheet(i % 2 == 0 ? Paints.Teal : Paints.Linen, false, SailEdge(i, 3), SailEdge(i + 1, 3), SailEdge(i + 1, 7.6f), SailEdge(i, 7.6f));
        deck.Box(Paints.White, 0, 0.5f, -2.3f, 1.8f, 1.4f, 1.7f, 0.9f, 0.1f);
        deck.Dome(Paints.Teal, 0, 1.9f, -2.3f, 0.8f, 8);
        deck.Box(Paints.Cloth, 0, 0.5f, 2.3f, 1.3f, 0.8f, 1, 1, 0.1f);
        deck.Box(Paints.Gold, 0, 1.3f, 2.3f, 1.4f, 0.4f, 1.1f, 0.8f, 0.1f);
        deck.Ball(Paints.Gold, new(0, 2.9f, 5.4f), new(0.4f));

        var ship = new MeshBuilder();
        // All measures above are doubled here, so the mast top at 8.4 ends up at 16.8.
        ship.Add(deck, Matrix4x4.CreateScale(2));
        return ship;

        // The yard is rotated, so that the sail is visible from the side, too.
        static Vector3 SailEdge(int stripe, float y) => new((stripe - stripes / 2f) * 0.9f, y, 0.8f - (stripe - stripes / 2f) * 0.6f);
    }

    /// <summary>
    /// The second skin starts with the ring that ends the first, which closes the seam between hull
    /// and rim. Change these two rings together. Every ring has eight points in the same order, so
    /// points with equal index match.
    /// </summary>
    static MeshBuilder Hull()
    {
        var b = new MeshBuilder(3);
        b.Skin(Paint.Hex("#B6763F"), Ring(-0.5f, 0.6f, 0.3f), Ring(0.7f, 1, 1.5f));
        b.Skin(Paint.Hex("#F2D08C"), Ring(0.7f, 1, 1.5f), Ring(0.95f, 1.06f, 1.7f));
        b.Box(Paint.Hex("#8E5B34"), 0, 0.35f, 0, 2.3f, 0.15f, 7);
        return b;

        // bow and stern are raised by `end`
        static Vector3[] Ring(float y, float wide, float end) =>
        [
            new(-1.3f * wide, y, -3), new(0, y + end, -5.2f * wide), new(1.3f * wide, y, -3), new(1.5f * wide, y - 0.1f, 0),
            new(1.3f * wide, y, 3), new(0, y + end, 5.2f * wide), new(-1.3f * wide, y, 3), new(-1.5f * wide, y - 0.1f, 0),
        ];
    }
}
