/*
 * Puts the military buildings together from the parts of Architecture and from direct calls to the
 * builder. Each public method draws one whole building around the origin with its front at +z.
 * Positions are plain numbers that build on each other, so a change to a block's height or taper
 * also means moving the merlons, windows and banners on it.
 */
namespace Tarvenor.Content.Models.Buildings;

/// <summary>The military buildings.</summary>
sealed class Fortresses(MeshBuilder b, BuildingStyle style) : Architecture(b, style)
{
    public void Stronghold()
    {
        B.Box(Foot, 0, 0, 0, 17.6f, 1, 17.6f, 0.98f, 0.2f);
        // Starts 0.2 below the top of the foot, so that no gap shows between them.
        Block(0, 0.8f, 0, 14.4f, 6.4f, 14.4f, 0.95f);
        // The wall ends at 7.2, and 0.9 is added for the roof, as in Tower. The merlons of the
        // upper block follow the same sum: 7.6 + 7 + 0.9 = 15.5.
        Merlons(0, 8.1f, 0, 13.8f, 13.8f, 1);
        foreach (int x in Sides)
            foreach (int z in Sides) Tower(x * 6.9f, 0.8f, z * 6.9f, 4.6f, 9.6f);
        Block(0, 7.6f, -1.4f, 7.6f, 7, 7.6f, 0.88f);
        Merlons(0, 15.5f, -1.4f, 7, 7, 1);
        B.Banner(0, 15, -1.4f, 5.6f, Paints.Red);
        Door(0, 0.8f, 7.2f, 3.2f, 4);
        foreach (int side in Sides) B.Box(Paints.Red, side * 3.6f, 2.6f, 7.3f, 1.4f, 3.4f, 0.2f);
    }

    public void Watchtower()
    {
        B.Box(Foot, 0, 0, 0, 12, 1.4f, 12, 0.96f, 0.25f);
        Block(0, 1.2f, 0, 8.4f, 13.5f, 8.4f, 0.74f);
        // From here, the parts are stacked: the platform ends at 16.4 and the slab at 16.9, where
        // merlons, posts and fire stand. The posts reach 20.5, slightly into the roof at 20.4.
        B.Box(Paints.Wood, 0, 15.4f, 0, 7.4f, 1, 7.4f, 1.2f);
        B.Box(Trim, 0, 16.4f, 0, 9, 0.5f, 9);
        Merlons(0, 16.9f, 0, 8.4f, 8.4f);
        foreach (int x in Sides)
            foreach (int z in Sides) B.Lathe(Paints.Wood, x * 2.8f, 16.9f, z * 2.8f, 5, (0.3f, 0), (0.25f, 3.6f));
        B.Pyramid(Cap, 0, 20.4f, 0, 8, 3.6f);
        B.Lathe(Paints.Flame, 0, 16.9f, 0, 6, (1.2f, 0), (1, 1), (0, 3));
        Door(0, 1.2f, 4.3f, 2, 3.4f);
        Window(0, 7, 3.9f);
        // The wall leans inwards, from 4.2 at its foot to about 3.73 at a height of 7 and 3.41 at
        // 11, so this window is further back than the lower one.
        Window(0, 11, 3.5f);
        foreach (int side in Sides) Window(side * 3.9f, 8, 0, side * 90);
        B.Crates(-6.8f, 6.5f, 4);
    }

    public void Barracks()
    {
        Block(0, 0, -4, 16, 5.8f, 7.4f);
        Block(-6, 6.6f, -4, 3.8f, 2.6f, 5.6f);
        foreach (int side in Sides)
        {
            Tower(side * 7, 0, 2, 3.8f, 6.4f);
            Window(side * 5, 2.6f, -0.4f);
        }
        Door(0, 0, -0.3f, 2.8f, 3.6f);
        B.Box(Paints.Red, 2.6f, 7.1f, -4, 6.4f, 2.4f, 6, 0.45f);
        B.Banner(7, 7.5f, 2, 4.4f, Paints.Red);
        // The four dummies stand at -4.2, -1.4, 1.4 and 4.2, between the two towers, whose inner
        // edges are at 5.1.
        for (int i = 0; i < 4; i++) StrawMan(-4.2f + i * 2.8f, 5.8f, i % 2 == 0 ? Paints.Red : Paints.Gold);
    }

    /// <summary>A training dummy for recruits.</summary>
    void StrawMan(float x, float z, Paint shield)
    {
        B.Lathe(Paints.Thatch, x, 0, z, 5, (0.3f, 0), (0.5f, 1.4f), (0.3f, 2.2f));
        B.Beam(Paints.Wood, new(x - 0.9f, 1.6f, z), new(x + 0.9f, 1.6f, z), 0.2f);
        B.Lathe(shield, x, 1.1f, z + 0.7f, 6, (0.5f, 0), (0.5f, 0.2f));
    }

    public void Forge()
    {
        var soot = Paint.Hex("#6B5560");
        Block(-2, 0, -2.4f, 12, 6, 10);
        B.Box(soot, 4.6f, 0, -3.6f, 5.6f, 13.5f, 5.6f, 0.62f, 0.25f);
        // Ends at 13.7, above the chimney at 13.5 and the rim at 13.4, so that the glow is visible
        // from above.
        B.Box(Paints.Ember, 4.6f, 13.4f, -3.6f, 2.6f, 0.3f, 2.6f);
        B.Box(Foot, 4.6f, 12.6f, -3.6f, 4.2f, 0.8f, 4.2f, 1, 0, Paints.Dark);
        B.Dome(Paint.Hex("#8C5A48"), 3.6f, 0, 4.6f, 3.7f, 9);
        // This box is 0.1 deeper than the soot frame at the same position, so the glow shows 0.05
        // in front of it.
        B.Box(Paints.Ember, 3.6f, 0.3f, 8, 2, 1.8f, 0.6f);
        B.Box(soot, 3.6f, 0, 8, 3.2f, 2.7f, 0.5f, 0.9f);
        Door(-3.6f, 0, 2.7f, 2.6f, 3.4f);
        B.Box(Paints.Iron, -3, 0, 6.8f, 1, 1, 1);
        B.Box(Paints.Iron, -3, 1, 6.8f, 2.4f, 0.7f, 1);
        B.Awning(-6, 0, 5.2f, 4, 3.4f, Paints.Red);
        B.Crates(-8, 7.6f, 2);
    }
}
