/*
 * Builds the pier as one mesh of twelve planks, 1.3 apart along z, with pairs of posts beneath.
 */
namespace Tarvenor.Gallery.Island;

/// <summary>Planks on posts, from the beach into the river.</summary>
static class Pier
{
    public static Mesh Make()
    {
        var b = new MeshBuilder(5);
        for (int i = 0; i < 12; i++)
        {
            b.Box(i % 3 == 0 ? Paints.Bark : Paints.Plank, 0, 0.7f, i * 1.3f, 4, 0.35f, 1.2f);
            // Posts stand at planks 1, 5 and 9, from Land's deepest level, -8, up to 1.9.
            if (i % 4 != 1) continue;
            foreach (int side in new[] { -1, 1 }) b.Lathe(Paints.Wood, side * 2, -8, i * 1.3f, 6, (0.4f, 0), (0.35f, 9.9f));
        }
        b.Bake(0.4f, 0.5f, 3, 4);
        return b.ToMesh("pier");
    }
}
