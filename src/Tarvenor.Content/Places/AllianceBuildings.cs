/*
 * Composes each model from primitives of MeshBuilder, with y as height and the front towards
 * negative z. Draw lays the common octagonal base and then calls the method for the type; Throne
 * brings its own, larger base. Banners and Scaffold are separate, so that a caller can add them to
 * a building. Several parts come from FarmingGrounds and are enlarged with At, so a change there
 * alters these models too.
 */
using Tarvenor.Vocabulary;
using static Tarvenor.Content.Places.PlaceParts;

namespace Tarvenor.Content.Places;

/// <summary>The models of alliance buildings, with a size of 2 × 2 tiles, and of the throne, with 3 × 3 tiles.</summary>
static class AllianceBuildings
{
    public static void Draw(MeshBuilder b, AllianceBuildingType type)
    {
        // Any type without a case of its own is drawn as a gold mine.
        Action<MeshBuilder> draw = type switch
        {
            AllianceBuildingType.Citadel => Citadel,
            AllianceBuildingType.FoodMill => FoodMill,
            AllianceBuildingType.ClayPit => ClayPit,
            _ => GoldMine,
        };
        b.Drum(DarkOwner, default, 0.98f, 0.93f, 0.04f, 8, Paving);
        draw(b);
    }

    /// <summary>The banners of a finished building.</summary>
    public static void Banners(MeshBuilder b)
    {
        foreach (int side in new[] { -1, 1 }) b.Banner(new(side * 0.34f, 0, -0.9f), 0.5f);
    }

    /// <summary>
    /// Describes one side at z = 0.74, which Around repeats. Only the middle post and one corner
    /// post are listed, as the other corner belongs to the neighbouring side. The beam ends at
    /// 0.66, the height of the upper plank.
    /// </summary>
    public static void Scaffold(MeshBuilder b) => b.Around(() =>
    {
        const float Half = 0.74f;
        foreach (float x in new[] { 0, Half }) b.Box(Wood, x, 0, Half, 0.04f, 0.8f, 0.04f);
        foreach (float y in new[] { 0.32f, 0.66f }) b.Box(Plank, 0, y, Half, Half * 2, 0.025f, 0.1f);
        b.Beam(Wood, new(0, 0, Half), new(Half, 0.66f, Half), 0.025f);
    });

    public static void Throne(MeshBuilder b)
    {
        const float rise = 0.32f;
        Paint purple = Paint.Hex("#7A45B8"), light = Paint.Hex("#FFD76A", Surface.Glow);
        b.Drum(purple, default, 1.55f, 1.5f, 0.06f, 8, Paving);
        var (height, width) = b.Steps(z: 0.1f, width: 1.9f, count: 4, rise, inset: 0.36f);
        // A carpet of four blocks from the ground up, with heights of 0.33, 0.65, 0.97 and 1.29.
        // Each is 0.01 higher than its step, so that the surfaces don't coincide. They move back
        // by 0.18, half the inset, because the inset is shared by two sides.
        for (int step = 0; step < 4; step++) b.Box(purple, 0, 0, -0.72f + step * 0.18f, 0.4f, (step + 1) * rise + 0.01f, 0.3f);
        b.Box(Gold, 0, height, 0.1f, width * 0.8f, 0.05f, width * 0.8f);
        b.Box(Gold, 0, height, 0.12f, 0.36f, 0.2f, 0.32f, top: purple);
        b.Box(Gold, 0, height, 0.3f, 0.4f, 0.62f, 0.08f, taper: 0.8f);
        b.Tube(light, 12, (new(0, height + 0.74f, 0.28f), 0.22f), (new(0, height + 0.76f, 0.33f), 0.22f));
        foreach (int side in new[] { -1, 1 }) b.Box(Gold, side * 0.2f, height, 0.12f, 0.06f, 0.32f, 0.32f);
        // The scale of At applies to the obelisk's own measures too: 0.45 * 3.1 gives a height of
        // about 1.4.
        b.Around(() => b.At(1.02f, 0, 1.02f, 0, () => b.Obelisk(light, 0, 0, 0.45f), scale: 3.1f));
    }

    /// <summary>
    /// Each level starts where the one below ends: 0.36, then 0.36 + 0.34 = 0.7, the roof at 0.75
    /// and its tip at 0.75 + 0.28 = 1.03. Changing one height means moving everything above it.
    /// </summary>
    static void Citadel(MeshBuilder b)
    {
        b.Drum(Stone, default, 0.82f, 0.74f, 0.36f, 8, DarkStone);
        b.Drum(Limestone, new(0, 0.36f, 0), 0.52f, 0.46f, 0.34f, 8);
        b.Drum(Gold, new(0, 0.7f, 0), 0.5f, 0.5f, 0.05f, 8);
        b.Lathe(Owner, 0, 0.75f, 0, 8, (0.42f, 0), (0.34f, 0.14f), (0.1f, 0.28f));
        b.Drum(Gold, new(0, 1.03f, 0), 0.09f, 0, 0.24f);
        b.Around(() => b.Tower(0.55f, 0.55f, 0.145f, 0.52f));
        b.Box(Stone, 0, 0, -0.74f, 0.42f, 0.46f, 0.14f, top: Gold);
        b.Box(Doorway, 0, 0.04f, -0.8f, 0.2f, 0.3f, 0.05f);
    }

    static void FoodMill(MeshBuilder b)
    {
        b.Drum(Limestone, new(0, 0, 0.25f), 0.34f, 0.22f, 0.85f, 8);
        b.Drum(Owner, new(0, 0.85f, 0.25f), 0.32f, 0, 0.32f, 8);
        // The hub is in front of the tower, whose wall is at about z = 0.02 at this height, so the
        // sails stay clear of it.
        FarmingGrounds.Sails(b, new(0, 0.8f, -0.06f), 0.55f);
        foreach (int side in new[] { -1, 1 })
        {
            b.Tower(side * 0.58f, 0.3f, 0.17f, 0.36f);
            // The outer rows are shorter and lie further back: their front ends are at -0.67,
            // -0.56 and -0.45, which follows the slanted edge of the base.
            for (int row = 0; row < 3; row++) FarmingGrounds.Grain(b, side * (0.2f + row * 0.2f), -0.36f + row * 0.05f, 0.16f, 0.62f - row * 0.12f);
        }
    }

    static void ClayPit(MeshBuilder b)
    {
        FarmingGrounds.Kiln(b, 0, 0.3f, 0.85f);
        foreach (int side in new[] { -1, 1 })
        {
            b.House(Stone, Owner, side * 0.6f, 0.15f, 0.32f, 0.32f);
            b.At(side * 0.38f, 0, -0.45f, 0, () => FarmingGrounds.Bricks(b, 0, 0, 3), scale: 1.3f);
        }
    }

    static void GoldMine(MeshBuilder b)
    {
        // Mine is made for a single tile; at 1.7 its height of 0.5 becomes 0.85.
        b.At(0, 0, 0, 0, () => FarmingGrounds.Mine(b, 0.5f, nuggets: 9), scale: 1.7f);
        b.Tower(-0.6f, -0.42f, 0.13f, 0.5f);
        b.House(Stone, Owner, 0.56f, -0.42f, 0.28f, 0.26f);
    }
}
