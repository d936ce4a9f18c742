/*
 * Builds the ruler's monumental buildings from stacked blocks, lathed shapes and mirrored details,
 * all added to the builder given to the constructor. Each method lays a base first and starts the
 * walls, doors and columns at the height of its top, so a change of that height must be repeated
 * in the calls that follow. Loops over Sides multiply x by the side, which keeps left and right
 * symmetrical. The methods share the style but pass no results to each other.
 */
namespace Tarvenor.Content.Models.Buildings;

/// <summary>The palace and other buildings for the ruler.</summary>
sealed class Palaces(MeshBuilder b, BuildingStyle style) : Architecture(b, style)
{
    public void Palace()
    {
        B.Box(Foot, 0, 0, -0.8f, 18.6f, 2.4f, 16.4f, 0.97f, 0.3f);
        Steps(0, 0, 8.6f, 5.4f, 2.4f, 3.2f);
        Block(0, 2.4f, -3.2f, 14.5f, 7.2f, 9);
        Block(0, 10.4f, -3.4f, 9.4f, 4.6f, 6.6f);
        B.Lathe(Trim, 0, 15.9f, -3.4f, 10, (3.1f, 0), (3.1f, 1));
        // The dome starts at 16.8, slightly inside the drum that ends at 16.9, so no gap shows.
        // Looks above 1 get gold, others thatch.
        B.Dome(Look > 1 ? Paints.Gold : Paints.Thatch, 0, 16.8f, -3.4f, 3);
        foreach (int side in Sides)
        {
            Block(side * 6.1f, 2.4f, 4.1f, 4.7f, 10.4f, 3.6f, 0.8f);
            B.Pyramid(Cap, side * 6.1f, 13.8f, 4.1f, 3.3f, 2.2f);
            B.Banner(side * 8.4f, 2.4f, 6.4f, 8.5f, Band);
            B.Brazier(side * 3.4f, 2.4f, 6.2f);
            Column(side * 2.7f, 2.4f, 3.6f, 6.4f, 0.62f);
            Window(side * 2.6f, 12, 0);
            Window(side * 4.6f, 5.2f, 1.5f);
            Block(side * 7.4f, 2.4f, -6.3f, 3.4f, 8.4f, 3.4f, 0.86f);
            B.Dome(Cap, side * 7.4f, 11.6f, -6.3f, 1.5f, 8);
        }
        // The columns end at 2.4 + 6.4 = 8.8, so this beam at 8.7 overlaps them by 0.1. It ends at
        // 9.6, where the trim above begins.
        B.Box(Band, 0, 8.7f, 3.6f, 8, 0.9f, 1.8f);
        B.Box(Trim, 0, 9.6f, 3.6f, 8.6f, 0.4f, 2.2f);
        Door(0, 2.4f, 1.5f, 2.8f, 4.6f);
        B.Disc(Paints.Gold, 0, 11.2f, 4, 1.7f);
    }

    public void Treasury()
    {
        B.Box(Foot, 0, 0, -0.5f, 15, 1.4f, 14, 0.97f, 0.25f);
        Block(0, 1.4f, -1, 11, 6.4f, 10, 0.86f);
        foreach (int x in Sides)
            foreach (int z in Sides)
            {
                // The offset of -1 centres the four corner piers on the vault, whose own centre is
                // z = -1. Each pier ends at 1.4 + 8.4 = 9.8, the base of its pyramid.
                B.Box(Trim, x * 5.2f, 1.4f, z * 4.7f - 1, 2, 8.4f, 2, 0.8f, 0.2f);
                B.Pyramid(Paints.Gold, x * 5.2f, 9.8f, z * 4.7f - 1, 1.6f, 1.6f);
            }
        B.Dome(Paints.Gold, 0, 8.6f, -1, 3.9f);
        B.Disc(Paints.Gold, 0, 7.2f, 3.9f, 1.2f);
        Door(0, 1.4f, 3.9f, 3, 3.4f);
        B.Box(Paints.Gold, 0, 1.4f, 4.1f, 2.6f, 3, 0.2f);
        Steps(0, 0, 7.2f, 4, 1.4f, 2);
    }

    public void Embassy()
    {
        B.Box(Foot, 0, 0, -1, 17, 1, 14, 0.98f, 0.2f);
        Block(0, 1, -3, 9, 8, 8);
        B.Pyramid(Cap, 0, 10, -3, 7.6f, 3);
        foreach (int side in Sides)
        {
            Block(side * 6.4f, 1, -1.6f, 4.4f, 5, 8.6f);
            // The side picks the colour as well as the place, so the four banners all differ:
            // green and red on the negative side, yellow and blue on the other.
            B.Banner(side * 5.4f, 1, 6.4f, 8, side < 0 ? Paints.Green : Paints.Yellow);
            B.Banner(side * 8, 1, 6.4f, 6.6f, side < 0 ? Paints.Red : Paints.Blue);
            Column(side * 2, 1, 2.6f, 5);
            Window(side * 6.4f, 3, 2.6f);
        }
        B.Box(Trim, 0, 6, 2.4f, 6, 0.7f, 2.4f, 1, 0.1f);
        Door(0, 1, 1, 2.2f, 3.4f);
        Steps(0, 0, 6.6f, 4, 1, 1.6f);
    }

    public void AllianceHall()
    {
        // The hall is a stack of eight-sided rings, each starting at or slightly below the top of
        // the previous one. The purple roof ends at 10.1, for example, and the upper wall starts
        // at 10.
        B.Lathe(Foot, 0, 0, -0.5f, 8, (9.4f, 0), (9.2f, 1));
        B.Lathe(Wall, 0, 1, -0.8f, 8, (7.4f, 0), (6.9f, 5.4f));
        B.Lathe(Band, 0, 5, -0.8f, 8, (7.1f, 0), (7.05f, 0.9f));
        B.Lathe(Trim, 0, 6.3f, -0.8f, 8, (7.1f, 0), (7.9f, 0.8f));
        B.Lathe(Paints.Purple, 0, 7.1f, -0.8f, 8, (7.5f, 0), (4.2f, 2.8f), (3.2f, 3));
        B.Lathe(Wall, 0, 10, -0.8f, 8, (2.8f, 0), (2.7f, 1.6f));
        B.Lathe(Cap, 0, 11.6f, -0.8f, 8, (3.6f, 0), (0, 2.8f));
        Paint[] cloths = [Paints.Red, Paints.Yellow, Paints.Blue, Paints.Teal];
        // The cloths hang at 67.5° to 292.5° in steps of 45°. Indices 0 and 7 are left out because
        // 22.5° and 337.5° lie on both sides of the door at the front. The lambda reads the loop
        // variable i, which all passes share, so it relies on At running it at once.
        for (int i = 1; i < 7; i++) B.At(0, 0, -0.8f, i * 45 + 22.5f, () => B.Box(cloths[i % 4], 0, 2, 6.75f, 1.8f, 3, 0.3f));
        Door(0, 1, 6.1f, 2.8f, 3.6f);
        Steps(0, 0, 8.8f, 4, 1, 1.8f);
        foreach (int side in Sides) B.Brazier(side * 3.6f, 1, 7.4f);
    }
}
