/*
 * Turns Soldier into a skeleton by replacing the clothes, skull, helmet and equipment that its
 * Draw calls in that order. None of the overrides calls the base version, so no steel armour or
 * living face remains underneath.
 */
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Troops;

/// <summary>Bones in a kilt, with a crown and glowing eyes.</summary>
sealed class Undead() : Soldier(girth: 0.85f)
{
    static readonly Paint s_bone = Paint.Hex("#D8D6B8");

    protected override void Clothes()
    {
        using (On(Hips)) Tube(Uniform, 8, (0, 0.46f, 0, 0.32f, 0.29f), (0, 0.84f, 0, 0.26f, 0.23f));
        using var _ = On(Chest);
        // The dark core is narrower than the ribs around it, which makes the gaps between them
        // look hollow.
        Tube(Ink, 8, (0, 0.9f, 0, 0.2f, 0.16f), (0, 1.42f, 0, 0.3f, 0.22f));
        // The ribs sit at heights 1, 1.15 and 1.3 and widen from 0.27 to 0.34, following the core
        // as it broadens upwards.
        for (int i = 0; i < 3; i++) Band(White, new(0, 1 + i * 0.15f, 0.01f), 0.27f + i * 0.035f, 0.22f + i * 0.02f, 0.08f);
        Gem(new(0, 1.24f, 0.28f), 0.07f, 0.11f);
        Tube(Lining, 6, (-0.1f, 0.66f, -0.3f, 0.3f, 0.04f), (0, 1.44f, -0.22f, 0.32f, 0.05f));
    }

    protected override void Skull()
    {
        Blob(s_bone, new(0, 0.16f, 0), new(0.25f), 8, 4);
        Box(s_bone, new(0, -0.12f, 0.08f), new(0.26f, 0.13f, 0.22f), 1.1f);
        foreach (int _ in BothSides())
        {
            Box(Ink, new(0.1f, 0.1f, 0.2f), new(0.1f, 0.09f, 0.07f));
            // The glow is centred farther forward than the dark socket, at 0.225 against 0.2, or
            // the socket would cover it.
            Box(Glow, new(0.1f, 0.12f, 0.225f), new(0.05f, 0.05f, 0.05f));
        }
    }

    protected override void Helmet()
    {
        Band(Steel, new(0, 0.3f, 0), 0.25f, 0.25f, 0.08f);
        for (int i = -1; i <= 1; i++)
        {
            // Angles of -0.6, 0 and 0.6 radians put the three points on the front of the band; the
            // middle one is at x = 0 and z = 0.22.
            var (sin, cos) = MathF.SinCos(i * 0.6f);
            Spike(Steel, new(sin * 0.22f, 0.32f, cos * 0.22f), new(sin * 0.25f, 0.54f, cos * 0.24f), 0.05f);
        }
    }

    protected override void Equipment()
    {
        Rig.Carry = 35;
        InRightHand(() =>
        {
            Box(Wood, new(0, -0.16f, 0), new(0.06f, 0.3f, 0.06f));
            Plate(Steel, 0.05f, (-0.05f, 0.1f), (0.05f, 0.1f), (0.06f, 0.5f), (0.28f, 0.7f), (0.2f, 0.98f), (-0.02f, 0.7f));
        }, turnX: 30);
    }
}
