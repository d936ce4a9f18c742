/*
 * Sculpts a four-legged figure whose head is ringed by a mane of spikes arranged like sun rays.
 * Draw builds body, harness, head and a tufted tail. DrawHead leaves the mane to Mane and then
 * puts either a single spike or, from the second look, SunDisc on the brow.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>Its mane is a sun of two rows of rays.</summary>
sealed class Lion(int look) : FourLeggedFigure(look, s_palette, s_body)
{
    /// <summary>
    /// Must suit the long and short alternation in Mane: with an odd number, rays 0 and 12 are
    /// neighbours and both long, which puts the irregular spot at the top of the first row.
    /// </summary>
    const int Rays = 13;

    static readonly Palette s_palette = new("#F2B04A", "#FFE2A6", "#B9541E", "#6A45B8", Palette.Underworld, "#8FE8FF");
    static readonly Physique s_body =
        new() { Length = 1.75f, Shoulder = 1.72f, Hip = 1.62f, Chest = 0.62f, Rump = 0.5f, NeckOut = 0.28f, NeckGirth = 0.42f, Leg = 0.21f };

    protected override void Draw()
    {
        TrunkAndLegs(Feet.Paws);
        Saddle();
        Armour();
        OnHead(1.2f, DrawHead);
        var tip = Tail(TailRoot, length: 1.9f, girth: 0.1f, rise: 0.95f);
        using (On(Tail3)) Blob(Dark, tip + new Vector3(0, 0.1f, 0), new(0.2f, 0.3f, 0.2f), 6, 4);
    }

    void DrawHead()
    {
        Snout(new(0.4f, 0.36f), new(0.23f, 0.16f, 0.34f), drop: 0.14f, jawThickness: 0.7f);
        Eyes(new(0.21f, 0.12f, 0.3f), 0.11f, turn: 26, tilt: 20);
        Tube(Ink, 3, (0, 0, 0.5f, 0.17f, 0.13f), (0, -0.03f, 0.66f, 0.12f, 0.09f));
        foreach (int _ in BothSides()) Blob(Skin.Mixed(Belly, 0.55f), new(0.1f, -0.15f, 0.48f), new(0.14f, 0.1f, 0.14f), 6, 4);
        Ears(new(0.3f, 0.34f, 0.1f), () => Blob(Skin, default, new(0.12f, 0.14f, 0.08f)));
        Mane();
        if (Look == 1) Spike(Glow, new(0, 0.3f, 0.3f), new(0, 0.5f, 0.28f), 0.08f);
        else SunDisc();
    }

    void Mane()
    {
        Spike(Dark, new(0, -0.3f, 0.32f), new(0, -0.66f, 0.3f), 0.19f, 5);
        Blob(Dark, new(0, 0.02f, -0.24f), new(0.62f, 0.62f, 0.3f), 10, 5);
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < Rays; i++)
            {
                // The angle is measured from straight up. The second row is turned by half a step,
                // about 13.8 degrees, so its rays fill the gaps of the first.
                var (sin, cos) = MathF.SinCos((i + row * 0.5f) * MathF.Tau / Rays);
                float inner = 0.42f + 0.07f * row;
                // Rays that point almost straight down are cut to 0.7 of their length, which keeps
                // them clear of the chest. With a grown length of 0.4, ray 0 of the first row
                // reaches 0.82 and ray 6, near the bottom, only 0.7.
                float outer = inner + (Grown(0.4f, 0.66f) * (i % 2 == 0 ? 1 : 0.76f) + 0.14f * row) * (cos < -0.8f ? 0.7f : 1);
                var paint = row == 0 ? Dark.Mixed(Paint.Hex("#E8842A"), i % 2 * 0.5f) : Dark;
                // The second row starts 0.2 further back and reaches further out, so it shows
                // behind the first.
                Spike(paint, new(sin * inner, cos * inner, 0.02f - row * 0.2f), new(sin * outer, cos * outer, -0.14f - row * 0.3f), 0.19f, 4, 0.7f);
            }
    }

    void SunDisc()
    {
        using var _ = At(new(0, 0.48f, 0.1f), turnX: -12, scale: Grown(0.7f, 1.3f));
        // Both tubes run along z and are so short that they read as discs. The glowing one is
        // narrower and reaches z 0.1, past the gold's 0.05, so it stands out inside a gold rim.
        Tube(Gold, 10, (0, 0, -0.05f, 0.25f), (0, 0, 0.05f, 0.25f));
        Tube(Glow, 10, (0, 0, 0.04f, 0.18f), (0, 0, 0.1f, 0.15f));
    }
}
