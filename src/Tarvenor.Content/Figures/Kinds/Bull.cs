/*
 * Builds a horned four-legged figure from simple solids bound to the bones of a rig. Draw lays
 * down trunk and legs, then adds harness, head, back spikes and tail. On chooses the bone and At
 * the local frame for the length of a using block, so a shape belongs to the scopes open when it
 * is drawn.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>Its horns and its tail end in lightning.</summary>
sealed class Bull(int look) : FourLeggedFigure(look, s_palette, s_body)
{
    static readonly Palette s_palette = new("#4A5C8E", "#7C8DB8", "#2C3560", "#3E4FA8", Palette.Thunder, "#FFF2A0");
    static readonly Physique s_body =
        new() { Shoulder = 1.75f, Hip = 1.55f, Chest = 0.78f, Waist = 0.56f, Rump = 0.52f, NeckOut = 0.3f, NeckUp = -0.1f, NeckGirth = 0.46f };

    protected override void Draw()
    {
        Rig.Stride = 0.85f;
        TrunkAndLegs(Feet.Hooves);
        Saddle();
        Armour();
        OnHead(1.25f, DrawHead);
        // Six spikes run back along the spine: the feet go from z 0.95 to -0.35 and sink from y
        // 2.42 to 2.12, while their height falls from 0.43 to 0.23.
        using (On(Chest))
            for (int i = 0; i < 6; i++) Spike(Dark, new(0, 2.42f - i * 0.06f, 0.95f - i * 0.26f), new(0, 2.85f - i * 0.1f, 0.7f - i * 0.3f), 0.2f);
        var tip = Tail(TailRoot, length: 1.7f, girth: 0.08f, rise: 0.1f);
        using (On(Tail3))
        using (At(tip)) Plate(Glow, 0.08f, (-0.06f, 0), (0.08f, 0), (0.2f, -0.3f), (0.02f, -0.28f), (0.04f, -0.6f), (-0.16f, -0.2f), (-0.02f, -0.2f));
    }

    void DrawHead()
    {
        Snout(new(0.36f, 0.34f), new(0.23f, 0.19f, 0.46f), drop: 0.2f);
        Eyes(new(0.27f, 0.1f, 0.2f), 0.09f, turn: 46, tilt: 22);
        Tube(Paint.Hex("#B9A3B8"), 7, (0, -0.18f, 0.62f, 0.22f, 0.17f), (0, -0.2f, 0.76f, 0.16f, 0.12f));
        Tube(Trim, 6, (-0.07f, -0.34f, 0.76f, 0.03f), (0, -0.44f, 0.78f, 0.03f), (0.07f, -0.34f, 0.76f, 0.03f));
        Blob(Dark, new(0, 0.34f, 0.05f), new(0.26f, 0.16f, 0.26f), 7, 3, 0.15f);
        Ears(new(0.36f, 0.08f, -0.02f), () => Spike(Skin, default, new(0.3f, -0.06f, -0.05f), 0.1f, 4, 0.6f));
        // The horn's end moves out with the size of the bolt it carries: a size of 0.75 puts it at
        // x 0.51, a size of 1.2 at 0.672. The trim ring and the bolt are placed from the same
        // value, so they stay attached.
        float size = Grown(0.75f, 1.2f), end = 0.24f + 0.36f * size;
        foreach (int _ in BothSides())
        {
            Tube(Ivory, 6, (0.24f, 0.26f, 0, 0.14f), (end, 0.3f, 0.02f, 0.13f));
            Tube(Trim, 6, (end - 0.1f, 0.29f, 0.02f, 0.15f), (end, 0.3f, 0.02f, 0.15f));
            using (At(new(end - 0.02f, 0.3f, 0.03f), turnY: -14, scale: size))
                Plate(Glow, 0.13f, (0, -0.12f), (0.3f, 0), (0.27f, 0.22f), (0.45f, 0.24f),
                    (0.28f, 0.86f), (0.28f, 0.42f), (0.1f, 0.4f), (0.12f, 0.14f), (0, 0.12f));
        }
    }
}
