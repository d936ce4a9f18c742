/*
 * Draws the religious buildings into the builder held by the base class, one per public method.
 * War and Wealth begin with the shared Terrace and place their walls on its top at 1.4, and War
 * calls Spear once for each side. The round temples stack lathed rings around a common axis and
 * set their columns with Around. Heights are chained by hand, so raising one part means raising
 * those above it.
 */
namespace Tarvenor.Content.Models.Buildings;

/// <summary>The temples and other religious buildings.</summary>
sealed class Temples(MeshBuilder b, BuildingStyle style) : Architecture(b, style)
{
    public void War()
    {
        Terrace();
        Block(0, 1.4f, -3.5f, 12, 7, 8.6f);
        B.Pyramid(Paints.Red, 0, 9.4f, -3.5f, 8.4f, 4);
        foreach (int side in Sides)
        {
            Block(side * 5.2f, 1.4f, 3.6f, 5.6f, 11, 4, 0.74f);
            B.Brazier(side * 5.2f, 13.4f, 3.6f, 1.5f);
            B.Box(Paints.Red, side * 5.2f, 4, 5.5f, 2, 5, 0.3f, 0.9f);
            Spear(side);
        }
        Door(0, 1.4f, 2.6f, 2.6f, 4.6f);
        B.Box(Wall, 0, 7, 3, 5, 2, 2);
    }

    /// <summary>One of the two spears that cross above the door.</summary>
    void Spear(int side)
    {
        B.Beam(Paints.Bronze, new(side * 5, 1.4f, 7.2f), new(side * -3, 15.5f, 5.4f), 0.4f);
        // The shaft moves 8 sideways over 14.1 of height, and atan(8 / 14.1) is about 0.52
        // radians, so the head leans like the shaft. Rotation must precede translation, or the
        // head would swing around the origin. It starts 0.3 below the shaft's end to hide the
        // joint.
        B.At(Matrix4x4.CreateRotationZ(side * 0.52f) * Matrix4x4.CreateTranslation(side * -3, 15.2f, 5.4f),
            () => B.Lathe(Paints.Gold, 0, 0, 0, 4, (0.2f, 0), (0.9f, 0.9f), (0, 3.2f)));
    }

    public void Protection()
    {
        B.Lathe(Foot, 0, 0, -0.5f, 12, (9.2f, 0), (9, 1.4f));
        Steps(0, 0, 8.6f, 4.6f, 1.4f, 2.4f);
        B.Lathe(Wall, 0, 1.4f, -0.8f, 12, (6.2f, 0), (5.8f, 7));
        B.Lathe(Trim, 0, 8.2f, -0.8f, 12, (8, 0), (8.2f, 0.7f), (8.2f, 1.1f));
        B.Lathe(Band, 0, 9.2f, -0.8f, 12, (7, 0), (6.6f, 1.1f));
        B.Dome(Look == 3 ? Paints.Gold : Paints.Blue, 0, 10.2f, -0.8f, 6.1f, 12);
        // Around gives points about the origin; z - 0.8 moves them to the axis of the walls.
        // Radius 7.4 lies between the wall at 6.2 and the roof edge at 8, and the columns end at
        // 8.2, where the trim starts.
        foreach (var (x, z) in Around(12, 7.4f)) Column(x, 1.4f, z - 0.8f, 6.8f, 0.46f);
        // Each smaller disc is 0.25 further forward, so the larger one behind does not cover it.
        B.Disc(Paints.Gold, 0, 9.4f, 7, 2.5f);
        B.Disc(Paints.Blue, 0, 9.4f, 7.25f, 1.7f);
        B.Disc(Paints.White, 0, 9.4f, 7.5f, 0.7f);
        Door(0, 1.4f, 5, 2.2f, 4);
    }

    public void Wealth()
    {
        Terrace();
        Block(0, 1.4f, -1.4f, 13.5f, 6, 10.5f);
        Block(0, 8.2f, -1.4f, 9, 3.2f, 7.4f, 0.92f);
        B.Pyramid(Paints.Gold, 0, 12.2f, -1.4f, 8.2f, 5.4f);
        // The uneven spacing leaves the middle free for the door, which is 3 wide.
        foreach (float x in new[] { -6.5f, -3.9f, 3.9f, 6.5f }) Column(x, 1.4f, 5.8f, 5.6f, 0.55f);
        B.Box(Trim, 0, 7, 5.6f, 15, 0.7f, 2.2f, 1, 0.12f);
        Door(0, 1.4f, 3.9f, 3, 4);
        foreach (int side in Sides)
        {
            B.Lathe(Paints.Gold, side * 5.6f, 0, 8.4f, 8, (1.4f, 0), (0.9f, 0.8f), (0, 1.5f));
            B.Lathe(Paints.Green, side * 7.6f, 7.7f, 5.6f, 4, (0.7f, 0), (0.9f, 1), (0, 2.2f));
        }
    }

    public void Obelisk()
    {
        // The steps are 13, 10 and 7 wide and 1.1 high each, which puts the shaft's base at 3.3.
        for (int i = 0; i < 3; i++) B.Box(i == 1 ? Band : Foot, 0, i * 1.1f, 0, 13 - i * 3, 1.1f, 13 - i * 3, 0.97f, 0.2f);
        B.Box(Wall, 0, 3.3f, 0, 4.2f, 17, 4.2f, 0.68f, 0.25f);
        B.Box(Paints.Gold, 0, 8, 0, 4.05f, 0.7f, 4.05f, 0.98f);
        B.Box(Band, 0, 14.2f, 0, 3.5f, 1, 3.5f, 0.97f);
        B.Pyramid(Paints.Gold, 0, 20.3f, 0, 2.9f, 3);
        var light = Paint.Hex("#58F2E4", Surface.Glow);
        // (z, -x) is perpendicular to (x, z), so each beam is a tangent of the circle. Its length
        // is 0.35 * 3.6 = 1.26.
        foreach (var (x, z) in Around(12, 3.6f)) B.Beam(light, new(x, 16.6f, z), new(x + z * 0.35f, 16.6f, z - x * 0.35f), 0.34f);
        foreach (int x in Sides)
            foreach (int z in Sides)
            {
                B.Box(Wall, x * 6, 0, z * 6, 1.8f, 3.6f, 1.8f, 0.75f, 0.15f);
                B.Pyramid(Cap, x * 6, 3.6f, z * 6, 1.35f, 1);
            }
    }

    public void Sanctuary()
    {
        B.Lathe(Foot, 0, 0, 0, 14, (9.2f, 0), (9, 0.8f));
        B.Lathe(Paints.Water, 0, 0.7f, 0, 14, (8.2f, 0), (8.2f, 0.2f));
        B.Lathe(Trim, 0, 0.4f, -0.5f, 10, (5.6f, 0), (5.4f, 1.4f));
        Steps(0, 0.6f, 6.6f, 3, 1.2f, 4);
        // The columns stand on the inner platform, whose top is 0.4 + 1.4 = 1.8, and end at 7.6,
        // the start of the roof ring.
        foreach (var (x, z) in Around(8, 4.5f)) Column(x, 1.8f, z - 0.5f, 5.8f);
        B.Lathe(Trim, 0, 7.6f, -0.5f, 10, (5.4f, 0), (5.7f, 0.9f));
        B.Dome(Paints.Teal, 0, 8.4f, -0.5f, 5);
        B.Lathe(Paint.Hex("#9BF5EA", Surface.Glow), 0, 2.2f, -0.5f, 6, (0.5f, 0), (1.2f, 1.6f), (0, 3.6f));
        foreach (int side in Sides) B.Brazier(side * 3, 0.8f, 8);
    }

    /// <summary>
    /// The base for War and Wealth. Both use its height of 1.4 as a plain number, so a change here
    /// must be made there, too.
    /// </summary>
    void Terrace()
    {
        B.Box(Foot, 0, 0, -0.5f, 17, 1.4f, 16, 0.97f, 0.25f);
        Steps(0, 0, 8.2f, 5, 1.4f, 2.4f);
    }
}
