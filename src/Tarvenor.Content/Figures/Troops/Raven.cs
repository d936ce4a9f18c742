/*
 * Draws the raven from a trunk with wing bones, two feathered wings, a head, a fanned tail and a
 * letter. Draw creates the trunk and bones first, because Wing then spreads its plates along
 * WingPoints and binds each to a wing bone. Each part is drawn within the scope of its bone, which
 * makes it follow that bone's animation.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Troops;

/// <summary>The messenger and spy: a black bird with a letter.</summary>
sealed class Raven() : WingedFigure(look: 1, s_palette, s_body)
{
    const int Feathers = 8;

    static readonly Palette s_palette = new("#3A3C5E", "#5A5E8A", "#E0902E", "#FFFFFF", Palette.Underworld, "#FFFFFF");
    static readonly Physique s_body = new()
    {
        Length = 0.9f,
        Hip = 0.46f,
        Shoulder = 0.82f,
        Chest = 0.28f,
        Rump = 0.25f,
        Depth = 1,
        NeckOut = 0.1f,
        NeckUp = 0.24f,
        NeckGirth = 0.16f,
        Leg = 0.035f,
        Span = 1.35f,
    };

    protected override void Draw()
    {
        TrunkLegsAndWingBones();
        Underside = null;
        // The side is passed on because each wing must bind its feathers to its own bones; the
        // coordinates are the same for both.
        foreach (int side in BothSides()) Wing(side);
        OnHead(1, DrawHead);
        Rig[Tail1] = new(0, 0.44f, -0.4f);
        // Three feathers fan out at -18, 0 and 18, the middle one in another colour to keep them
        // apart.
        using (On(Tail1))
            for (int i = -1; i <= 1; i++)
                using (At(new(0, 0.45f, -0.34f), turnY: i * 18)) Box(i == 0 ? Belly : Skin, new(0, 0, -0.28f), new(0.16f, 0.03f, 0.56f));
        using var _ = On(Hips);
        Box(Paint.Hex("#F7EBD2"), new(0, 0.2f, 0.12f), new(0.34f, 0.12f, 0.12f));
        Box(Uniform, new(0, 0.19f, 0.12f), new(0.1f, 0.14f, 0.14f));
    }

    void Wing(int side)
    {
        var at = WingPoints;
        for (int i = 0; i < Feathers; i++)
        {
            // Taking the middle of each feather's slot keeps share between 0.0625 and 0.9375. So
            // along stays below the last index and part + 1 is valid, provided there are at least
            // two points.
            float share = (i + 0.5f) / Feathers, along = share * (at.Length - 1);
            int part = (int)along;
            using (On(WingBone(side, part)))
            using (At(Vector3.Lerp(at[part], at[part + 1], along - part), turnY: 90 - 64 * share * share, scale: 0.62f + 0.3f * share))
            using (At(default, turnX: 90))
                Plate(i % 2 == 0 ? Skin : Belly, 0.02f, (0, -0.16f), (0.72f, -0.14f), (0.92f, 0), (0.72f, 0.14f), (0, 0.16f));
        }
    }

    void DrawHead()
    {
        Blob(Skin, new(0, 0.03f, 0.02f), new(0.17f, 0.17f, 0.2f), 7, 4);
        Tube(Dark, 5, (0, 0.02f, 0.16f, 0.075f, 0.07f), (0, 0, 0.36f, 0.045f, 0.05f), (0, -0.07f, 0.46f, 0));
        foreach (int _ in BothSides()) Box(White, new(0.14f, 0.05f, 0.09f), new(0.05f, 0.06f, 0.06f));
    }
}
