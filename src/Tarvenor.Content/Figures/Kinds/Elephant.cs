/*
 * Builds a heavy four-legged figure with tusks, broad ears and a trunk that bends in two places.
 * Draw goes from body to head, and adds the howdah on the chest in the third look. The rig has no
 * bone named for a trunk, so Proboscis borrows Jaw for the upper part and Extra for the lower, and
 * chains the second to the first.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>Wears a jewel on its brow, and a howdah in the last look.</summary>
sealed class Elephant(int look) : FourLeggedFigure(look, s_palette, s_body)
{
    static readonly Palette s_palette = new("#8B8FB0", "#A9A6BC", "#5F6288", "#C23B32", Palette.Siege, "#FFE2A0");
    static readonly Physique s_body =
        new()
        {
            Shoulder = 2.05f,
            Hip = 1.95f,
            Chest = 0.86f,
            Waist = 0.84f,
            Rump = 0.78f,
            Depth = 1.04f,
            NeckOut = 0.3f,
            NeckUp = 0.32f,
            NeckGirth = 0.52f,
            Leg = 0.29f,
        };

    protected override void Draw()
    {
        Rig.Stride = 0.6f;
        TrunkAndLegs(Feet.Columns);
        Tail(TailRoot, length: 1.1f, girth: 0.08f, rise: 0.05f);
        Saddle();
        Armour();
        OnHead(1.3f, DrawHead);
        if (Look == 3) Howdah();
    }

    void DrawHead()
    {
        // Drives the tusks and the brow jewel together, so they grow at the same rate.
        float size = Grown(0.7f, 1.15f);
        Blob(Skin, new(0, 0.1f, 0.1f), new(0.46f, 0.5f, 0.44f), 8, 5);
        Eyes(new(0.37f, 0.1f, 0.36f), 0.08f, turn: 44, tilt: 14);
        Proboscis();
        Ears(new(0.4f, 0.2f, 0), Ear);
        foreach (int _ in BothSides())
        {
            Blob(Skin, new(0.17f, 0.44f, 0.1f), new(0.22f, 0.18f, 0.25f));
            // Only the last two knots depend on size: at 0.7 the tip reaches z 1.162. The first
            // two are fixed, so the trim ring drawn over them fits a tusk of any length.
            Tube(Ivory, 6, (0.25f, -0.2f, 0.36f, 0.1f), (0.34f, -0.42f, 0.66f, 0.1f),
                (0.36f, -0.42f, 0.66f + 0.36f * size, 0.07f), (0.3f, -0.2f, 0.7f + 0.66f * size, 0));
            Tube(Trim, 6, (0.32f, -0.38f, 0.6f, 0.125f), (0.35f, -0.43f, 0.74f, 0.12f));
        }
        // This frame stays open to the end of the method, so a part that should not tilt with the
        // brow belongs above it.
        using var brow = At(new(0, 0.36f, 0.5f), turnX: -24);
        Plate(Trim, 0.1f, (-0.26f, 0.14f), (0, 0.24f), (0.26f, 0.14f), (0, -0.42f));
        Gem(new(0, 0.02f, 0.07f), 0.13f * size, 0.2f * size);
    }

    /// <summary>Bound to the jaw, so that it moves in animations in which other figures open their mouths.</summary>
    void Proboscis()
    {
        Rig[Jaw] = Rig[Head] + new Vector3(0, -0.1f, 0.5f);
        // The lower joint sits one unit below the head's, near the fourth knot of the tube, where
        // the trunk starts to curl.
        Rig[Extra] = Rig[Head] + new Vector3(0, -1, 0.85f);
        Rig.ExtraParent = Jaw;
        using var _ = On(Jaw);
        // The first three knots follow the open Jaw scope and the last three name Extra, so the
        // stretch between y -0.75 and -1.1 bends when the lower bone turns.
        Tube(Skin, 7,
            (0, 0.02f, 0.36f, 0.27f), (0, -0.32f, 0.58f, 0.21f), (0, -0.75f, 0.64f, 0.155f),
            (0, -1.1f, 0.74f, 0.125f, 0.12f, Extra), (0, -1.2f, 0.98f, 0.11f, 0.11f, Extra), (0, -1.04f, 1.16f, 0.1f, 0.1f, Extra));
        // Both bands lie above y -0.75, on the part that follows Jaw alone, and are wider than the
        // trunk there: 0.23 against roughly 0.19 for this one.
        Band(Trim, new(0, -0.45f, 0.62f), 0.23f, 0.23f, 0.07f, 7);
        Band(Trim, new(0, -0.72f, 0.62f), 0.2f, 0.2f, 0.07f, 7);
    }

    void Ear()
    {
        using var _ = At(default, turnY: 28);
        Plate(Skin.Mixed(Dark, 0.25f), 0.08f, (0, 0.26f), (0.45f, 0.46f), (0.86f, 0.3f), (0.9f, -0.2f), (0.62f, -0.7f), (0.28f, -0.62f), (0, -0.25f));
        // The lining is smaller than the ear and set 0.045 in front of it, which leaves a rim of
        // skin around it.
        using (At(new(0.08f, -0.02f, 0.045f)))
            Plate(Paint.Hex("#D6A6AE"), 0.04f, (0, 0.16f), (0.42f, 0.3f), (0.66f, 0.14f), (0.62f, -0.2f), (0.42f, -0.5f), (0.1f, -0.25f));
    }

    void Howdah()
    {
        using var _ = On(Chest);
        Box(Wood, new(0, 2.86f, -0.1f), new(1, 0.12f, 1));
        // Each quarter turn adds one wall and the post at one of its ends, so four passes close
        // the box with a single post in each corner.
        for (int side = 0; side < 4; side++)
            using (At(new(0, 2.9f, -0.1f), turnY: side * 90))
            {
                Box(Cloth, new(0, 0.05f, 0.48f), new(1, 0.36f, 0.08f));
                Box(Gold, new(0.48f, 0, 0.48f), new(0.14f, 0.62f, 0.14f), 0.7f);
            }
    }
}
