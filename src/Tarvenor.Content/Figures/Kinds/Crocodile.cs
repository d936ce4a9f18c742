/*
 * Shapes a long, low four-legged figure with toothed jaws and a row of plates from shoulders to
 * tail. Draw sets the rig's motion values, builds body, tail and head, and finishes with Crest,
 * whose heights and bones are matched by hand to the physique and tail above.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>Long and low, with open jaws and a crest of glowing plates.</summary>
sealed class Crocodile(int look) : FourLeggedFigure(look, s_palette, s_body)
{
    static readonly Palette s_palette = new("#4F9A4A", "#F0DFA0", "#2F6E4A", "#B8324E", Palette.Assassin, "#FFD84A");
    static readonly Physique s_body =
        new() { Length = 2.3f, Shoulder = 0.98f, Hip = 0.95f, Waist = 0.62f, Rump = 0.52f, Depth = 0.74f, NeckUp = 0.1f, NeckGirth = 0.42f };

    protected override void Draw()
    {
        Rig.Stride = 0.8f;
        Rig.Gape = 13;
        Rig.Bow = 0.35f;
        TrunkAndLegs(Feet.Paws);
        Tail(TailRoot, length: 2.9f, girth: 0.34f, rise: 0.12f, tip: 0.3f);
        Armour();
        OnHead(1.12f, DrawHead);
        Crest();
    }

    void DrawHead()
    {
        Snout(new(0.42f, 0.3f), new(0.24f, 0.12f, 1.2f), drop: 0.1f, Paint.Hex("#D9C88A"));
        Eyes(new(0.25f, 0.3f, 0.2f), 0.12f, turn: 42, tilt: 20);
        foreach (int _ in BothSides())
        {
            Blob(Skin, new(0.24f, 0.26f, 0.1f), new(0.17f, 0.15f, 0.2f));
            Blob(Skin, new(0.12f, 0.03f, 1.38f), new(0.1f, 0.09f, 0.12f), 5);
            // Five teeth per side, from z 0.5 to 1.3. They move inward by 0.018 each, from x 0.27
            // to 0.198, to follow the narrowing snout.
            for (int i = 0; i < 5; i++)
                Spike(Ivory, new(0.27f - i * 0.018f, -0.1f, 0.5f + i * 0.2f), new(0.29f - i * 0.018f, -0.27f, 0.52f + i * 0.2f), 0.055f, 3);
        }
    }

    void Crest()
    {
        for (int i = 0; i < 9; i++)
        {
            // Nine steps run from z 1 to -2.7. The foot stays at y 1.38 over the trunk and then
            // sinks with the tail: the last one, at z -2.7, stands at about 0.996.
            float along = i / 8f, z = 1 - along * 3.7f, y = z > -1.3f ? 1.38f : 1.36f + (z + 1.3f) * 0.26f;
            float height = Grown(0.2f, 0.42f) * (1 - MathF.Abs(along - 0.35f)), narrow = 1 - along * 0.5f;
            // Each plate rides on the bone beneath it, or it would come loose when the tail bends.
            // The limits give three plates to Chest, three to Hips, two to Tail1 and one to Tail2.
            using var bone = On(z > 0 ? Chest : z > -1.4f ? Hips : z > -2.3f ? Tail1 : Tail2);
            Spike(i % 2 == 0 || Look == 3 ? Glow : Dark, new(0, y - 0.03f, z), new(0, y + height, z - 0.16f), 0.13f);
            foreach (int _ in BothSides()) Spike(Dark, new(0.25f * narrow, y - 0.06f, z), new(0.36f * narrow, y + height * 0.6f, z - 0.12f), 0.11f);
        }
    }
}
