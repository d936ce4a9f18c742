/*
 * Makes a broad figure on smoke whose crown, shoulders and hands carry spikes of ice. Draw hands
 * Icicles and the hand spike to OnBoth, so they are written for one arm only, and closes with a
 * belt on the hips. DrawHead builds its face from plain solids and sets the jaw joint for the
 * beard.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>Wears a crown, a beard and shoulders of icicles.</summary>
sealed class IceGenie(int look) : GenieFigure(look, s_palette, Genie(chest: 0.66f, arm: 0.22f))
{
    static readonly Palette s_palette = new("#6FB4E0", "#A9DCF5", "#E4F6FF", "#2F62B0", Palette.Ice, "#FFFFFF");

    protected override void Draw()
    {
        TorsoAndSmoke(Skin.Mixed(Cloth, 0.35f), Paint.Hex("#D8F4FF"));
        Cuffs(Trim);
        OnHead(1.2f, DrawHead);
        OnBoth(ArmR, Icicles);
        OnBoth(HandR, () => Spike(Dark, Fist + new Vector3(0, 0.3f, -0.05f), Fist + new Vector3(0.34f, 0.62f, -0.2f), 0.12f, 5));
        if (Look > 1) Collar();
        using var _ = On(Hips);
        Band(Trim, new(0, 1.52f, 0), 0.44f, 0.38f, 0.14f);
        Gem(new(0, 1.52f, 0.42f), 0.1f, 0.14f);
    }

    void DrawHead()
    {
        Blob(Skin, new(0, 0.14f, 0), new(0.31f, 0.36f, 0.31f), 8, 5);
        Eyes(new(0.13f, 0.16f, 0.26f), 0.085f, turn: 14, tilt: 18, Dark);
        Tube(Skin, 4, (0, 0.16f, 0.28f, 0.05f), (0, 0.02f, 0.36f, 0.07f, 0.06f));
        Rig[Jaw] = Rig[Head];
        Beard(Dark, top: 0, front: 0.22f);
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos((i - 3) * 0.5f);
            // Odd spikes are longer and glow: a base of 0.4 gives 0.5 for them and 0.32 for the
            // others. Spike 3 points forward, so a long one stands in the centre.
            float length = Grown(0.4f, 0.75f) * (i % 2 == 1 ? 1.25f : 0.8f);
            Spike(i % 2 == 1 ? Glow : Dark, new(sin * 0.24f, 0.32f, cos * 0.16f), new(sin * (0.3f + length * 0.35f), 0.36f + length, cos * 0.18f), 0.11f, 5);
        }
    }

    void Icicles()
    {
        for (int i = 0; i < Look + 2; i++)
        {
            // The product is taken before the remainder, so x moves out by 0, 0.14, 0.28, 0.12 and
            // 0.26 for successive icicles. This staggers the tips instead of lining them up. The
            // look sets how many there are, from three to five.
            var tip = new Vector3(0.9f + 0.14f * i % 0.3f, Grown(2.75f, 3.17f) - i * 0.1f, 0.26f - i * 0.2f);
            Spike(i % 2 == 0 ? Dark : Glow, new(0.66f, 2.35f, 0.2f - i * 0.14f), tip, 0.15f, 5);
        }
    }
}
