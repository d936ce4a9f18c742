/*
 * Adds the hospital, library, marketplace and storehouse to the builder that the constructor
 * passes to the base class. Each public method is a complete drawing of one building around the
 * origin and needs no other call before it. Main blocks come first, followed by roofs, entrances
 * and the goods or signs that tell the buildings apart. Look changes only the colour of a dome, in
 * the library and the storehouse.
 */
namespace Tarvenor.Content.Models.Buildings;

/// <summary>The buildings for healing, research, trade and storage.</summary>
sealed class TownHouses(MeshBuilder b, BuildingStyle style) : Architecture(b, style)
{
    public void Hospital()
    {
        Block(0, 0, -4.4f, 15, 5, 6.6f);
        foreach (int side in Sides)
        {
            Block(side * 5.9f, 0, 2, 4, 4.4f, 7);
            B.Dome(Paints.Green, side * 5.9f, 5.2f, 2.4f, 1.7f, 8);
        }
        B.Lathe(Trim, 0, 5.8f, -4.4f, 10, (3.4f, 0), (3.4f, 1.4f));
        B.Dome(Paints.Green, 0, 7.2f, -4.4f, 3.3f);
        Pool(0, 4, 4.4f, 4);
        Door(0, 0, -1, 2.2f, 3.2f);
        for (int i = 0; i < 4; i++) B.Bush(-2.9f + i * 1.95f, 7.3f, 0.55f);
        // The two boxes form a plus sign. A box is placed by its bottom, so the bars start at 8.2
        // and 8.95 to share the centre at 9.3.
        B.Box(Paints.White, 0, 8.2f, -1.2f, 0.7f, 2.2f, 0.3f);
        B.Box(Paints.White, 0, 8.95f, -1.2f, 2.2f, 0.7f, 0.3f);
    }

    public void Library()
    {
        B.Box(Foot, 0, 0, -1, 17, 1.2f, 14.6f, 0.98f, 0.2f);
        Block(0, 1.2f, -3, 14, 5.6f, 8.4f);
        // Six columns at steps of 2.6 run from -6.5 to 6.5. An even count leaves the centre open,
        // with the nearest columns at -1.3 and 1.3. They reach 6.4, slightly into the beam at 6.3.
        for (int i = 0; i < 6; i++) Column(-6.5f + i * 2.6f, 1.2f, 3.4f, 5.2f, 0.48f);
        B.Box(Trim, 0, 6.3f, 2.6f, 15.6f, 0.8f, 3.4f, 1, 0.12f);
        B.Box(Paints.Blue, 0, 7.6f, -3, 12.6f, 2.6f, 7.6f, 0.62f, 0.15f);
        B.Lathe(Wall, 0, 9.9f, -3, 8, (2.2f, 0), (2, 1.8f));
        B.Dome(Look == 3 ? Paints.Gold : Paints.Blue, 0, 11.6f, -3, 2.1f, 8);
        Door(0, 1.2f, 1.3f, 2.4f, 3.6f);
        Steps(0, 0, 7.2f, 6, 1.2f, 2);
        foreach (int side in Sides)
            B.At(side * 6.4f, 1.2f, 5.4f, side * 20, () =>          // a scroll
            {
                B.Beam(Paints.White, new(-0.9f, 0.6f, 0), new(0.9f, 0.6f, 0), 1);
                // The gold rod shares the axis of the white roll but is thinner and longer, so 0.3
                // of it sticks out at each end.
                B.Beam(Paints.Gold, new(-1.2f, 0.6f, 0), new(1.2f, 0.6f, 0), 0.5f);
            });
    }

    public void Marketplace()
    {
        Block(0, 0, -5.4f, 12, 5, 5.4f);
        B.Dome(Paints.Teal, -3, 5.9f, -5.4f, 2, 8);
        B.Dome(Paints.Yellow, 3, 5.9f, -5.4f, 2, 8);
        B.Awning(0, 0, -1.4f, 10, 2.8f, Paints.Teal);
        B.Awning(-5.6f, 0, 3.4f, 5.4f, 3.8f, Paints.Red, 25);
        B.Awning(5.6f, 0, 3.4f, 5.4f, 3.8f, Paints.Yellow, -25);
        B.Awning(0, 0, 6, 4.5f, 3, Paints.Purple);
        Paint[] goods = [Paints.Red, Paints.Yellow, Paints.Green, Paints.Orange];
        // The goods stand in a shallow arc: the middle one (i = 4) is at z = 5 and the two outer
        // ones at z = 3. The colours repeat after four.
        for (int i = 0; i < 9; i++) B.Lathe(goods[i % 4], -7.5f + i * 1.9f, 0, 5 - MathF.Abs(i - 4) * 0.5f, 6, (0.6f, 0), (0.7f, 0.7f), (0.3f, 1.2f));
        B.Crates(-9, -3.4f, 4);
        B.Jar(7.8f, -2, Paints.Clay, 1.2f);
        B.Jar(8.6f, -0.4f, Paints.Teal, 1.1f);
    }

    public void Storehouse()
    {
        for (int i = 0; i < 3; i++)
        {
            // The silos stand at x = -5.6, 0 and 5.6. With a radius of 2.9 at the foot, neighbours
            // just meet.
            float x = -5.6f + i * 5.6f;
            B.Lathe(Wall, x, 0, -3.6f, 9, (2.9f, 0), (2.7f, 5));
            B.Lathe(Band, x, 3.6f, -3.6f, 9, (2.86f, 0), (2.8f, 0.8f));
            // Only the middle silo gets the gold dome, and only for look 3.
            B.Dome(i == 1 && Look == 3 ? Paints.Gold : Paints.Thatch, x, 5, -3.6f, 2.8f, 9);
            B.Box(Paints.Dark, x, 2, -0.9f, 1.1f, 1.5f, 0.5f);
        }
        Block(0, 0, 2.6f, 8.4f, 3.6f, 4.6f);
        Door(0, 0, 5, 2.4f, 2.6f);
        B.Crates(5.4f, 3, 6);
        B.Crates(-7.4f, 4.4f, 4);
    }
}
