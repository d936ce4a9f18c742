/*
 * Builds the mesh of a free building slot: a base plate with a patterned floor, four posts joined
 * by ropes, a low wall outline and a small brick pile. Make creates its own builder, adds the
 * parts from the ground up, bakes them and returns the builder.
 */
namespace Tarvenor.Content.Models.Buildings;

/// <summary>The marker of an empty building slot: a roped-off site with the first layer of its walls.</summary>
static class SlotMarker
{
    public static MeshBuilder Make()
    {
        var b = new MeshBuilder(11);
        Paint border = Paint.Hex("#F5DDAA"), soil = Paint.Hex("#D8AC70"), dark = Paint.Hex("#C99A5E"), wall = Paint.Hex("#FFF1CE"),
            rope = Paint.Hex("#B4532F"), brick = Paint.Hex("#C8693C");
        b.Box(Paint.Hex("#C99C66"), 0, -0.6f, 0, 19, 0.85f, 19, 0.985f, 0.25f);
        // The larger of |x| and |z| gives a square border beyond 7; inside, each sample mixes two
        // soils at random. The floor lies at 0.28, just above the plate's top at 0.25.
        b.Floor((x, z) => MathF.Max(MathF.Abs(x), MathF.Abs(z)) > 7 ? border : soil.Mixed(dark, b.Random.Next()), 0.28f, 18, 18, 12);
        foreach (float x in new[] { -7.4f, 7.4f })
            foreach (float z in new[] { -7.4f, 7.4f })
            {
                b.Lathe(Paints.Wood, x, 0.2f, z, 5, (0.35f, 0), (0.3f, 2.2f));
                b.Lathe(Paints.Gold, x, 2.4f, z, 5, (0.45f, 0), (0, 0.8f));
            }
        foreach (int side in new[] { -1, 1 })
        {
            // The ropes are 14.8 long, twice the 7.4 of the posts, so they run from post to post.
            b.Box(rope, 0, 1.7f, side * 7.4f, 14.8f, 0.2f, 0.2f);
            b.Box(rope, side * 7.4f, 1.7f, 0, 0.2f, 0.2f, 14.8f);
            b.Box(wall, side * 4, 0.2f, 0, 1.1f, 0.9f, 9.1f);
            // Each piece covers |x| from 1.6 to 3.6 and overlaps the side wall, so an opening of
            // 3.2 remains in the front and in the back.
            foreach (int end in new[] { -1, 1 }) b.Box(wall, side * 2.6f, 0.2f, end * 4, 2, 0.9f, 1.1f);        // leaves two doors
        }
        // Three bricks lie below and two above, shifted by half a step. Brick 4 is at x = 0.45, y
        // = 0.8.
        for (int i = 0; i < 5; i++) b.Box(brick, -0.9f + i % 3 * 0.9f + i / 3 * 0.45f, 0.2f + i / 3 * 0.6f, 0, 0.8f, 0.6f, 1.4f);
        b.Bake();
        return b;
    }
}
