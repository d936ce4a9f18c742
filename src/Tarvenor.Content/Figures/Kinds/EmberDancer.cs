/*
 * Creates a slender two-legged figure in a long dress, with hair and hand flames that glow. Draw
 * covers the body with Dress, then adds cuffs, head and fire. The dress is split between Hips and
 * Chest so that the waist can bend, and the hair has a bone of its own under the head. Later looks
 * add a second flame and shoulder plates.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>A dancer with hair of fire who carries flames in her hands.</summary>
sealed class EmberDancer(int look) : TwoLeggedFigure(look, s_palette, s_body)
{
    static readonly Palette s_palette = new("#B9724A", "#B9724A", "#7A2A30", "#D2402E", Palette.Fire, "#FFD070");
    static readonly Physique s_body = new()
    {
        Hip = 1.4f,
        Shoulder = 2.22f,
        Chest = 0.34f,
        Waist = 0.24f,
        Depth = 0.76f,
        Breadth = 0.36f,
        Arm = 0.095f,
        ArmLength = 1.2f,
        Hand = 0.12f,
        Leg = 0.13f,
        NeckOut = 0.1f,
        NeckUp = 0.26f,
        NeckGirth = 0.12f,
    };

    protected override void Draw()
    {
        Rig.Carry = 62;
        Rig.Stride = 0.6f;
        TorsoAndLegs(Gold);
        Underside = null;
        Dress();
        Cuffs(Gold);
        OnHead(1.25f, DrawHead);
        if (Look == 3) ShoulderPlates(Cloth, 0.17f);
        // OnBoth repeats Fire for both hands from the second look on. The first look opens a scope
        // for HandR alone, because Fire does not choose a bone itself.
        if (Look > 1) OnBoth(HandR, Fire);
        else
            using (On(HandR)) Fire();
    }

    void Dress()
    {
        using (On(Hips))
        {
            // The skirt ends at y 1.46 and the bodice starts at 1.78, so 0.32 of the body shows
            // between them. The belt, a little wider than the skirt's top, hides its edge.
            Tube(Cloth, 9, (0, 0.32f, 0, 0.74f, 0.7f), (0, 0.9f, 0, 0.44f, 0.42f), (0, 1.46f, 0, 0.27f, 0.23f));
            Tube(Paint.Hex("#FFB03A"), 9, (0, 0.24f, 0, 0.78f, 0.74f), (0, 0.4f, 0, 0.72f, 0.68f));
            Band(Trim, new(0, 1.46f, 0), 0.29f, 0.25f, 0.12f);
            using (At(new(0, 0.42f, 0.63f), turnX: -22)) Box(White, default, new(0.24f, 1.05f, 0.1f), 0.5f);
        }
        using var _ = On(Chest);
        Tube(Cloth, 8, (0, 1.78f, 0, 0.3f, 0.25f), (0, 2.08f, 0, 0.365f, 0.29f));
        Tube(Trim, 8, (0, 2.02f, 0, 0.4f, 0.33f), (0, 2.28f, 0, 0.24f, 0.2f));
    }

    void DrawHead()
    {
        Tube(Skin, 8, (0, -0.14f, 0.05f, 0.11f, 0.12f), (0, 0.02f, 0.02f, 0.21f, 0.23f), (0, 0.2f, 0, 0.25f, 0.26f), (0, 0.42f, -0.02f, 0.19f, 0.2f));
        Blob(Dark, new(0, 0.24f, -0.07f), new(0.29f, 0.31f, 0.28f), 8, 4);
        Eyes(new(0.1f, 0.13f, 0.235f), 0.05f, turn: 12, tilt: 4, Dark);
        Box(Paint.Hex("#C2483E"), new(0, -0.03f, 0.215f), new(0.09f, 0.035f, 0.05f));
        Spike(Skin, new(0, 0.12f, 0.22f), new(0, 0.03f, 0.3f), 0.035f, 3);
        Band(Trim, new(0, 0.3f, 0), 0.28f, 0.29f, 0.08f);
        Gem(new(0, 0.33f, 0.3f), 0.05f, 0.09f);

        // Extra starts at the head's own joint and hangs from it, so the hair follows the head and
        // can still be swayed separately.
        Rig[Extra] = Rig[Head];
        Rig.ExtraParent = Head;
        using var _ = On(Extra);
        float hair = Grown(0.75f, 1.15f);
        for (int i = 0; i < 9; i++)
        {
            // Nine locks fan out from -1.68 to 1.68 radians, with lock 4 upright in the middle.
            // Their roots stay put while the other knots scale with hair: at 0.75 the middle tip
            // is at y 0.94. Odd locks end 0.12 higher, which makes the outline uneven.
            var (sin, cos) = MathF.SinCos((i - 4) * 0.42f);
            Tube(i % 2 == 0 ? Glow : Paint.Hex("#FFB52E", Surface.Glow), 5,
                (sin * 0.17f, 0.28f, -0.06f - cos * 0.1f, 0.15f), (sin * 0.36f * hair, 0.36f + cos * 0.34f * hair, -0.24f, 0.14f),
                (sin * 0.72f * hair, 0.4f + cos * 0.72f * hair + i % 2 * 0.12f, -0.34f, 0));
        }
    }

    /// <summary>
    /// Draws one flame in its gold cup at Fist, in the scope of whichever hand the caller has open.
    /// </summary>
    void Fire()
    {
        using var _ = At(Fist + new Vector3(0, 0, 0.1f), scale: Grown(0.5f, 0.8f));
        Band(Gold, new(0, 0.02f, 0), 0.12f, 0.12f, 0.06f, 6);
        Flame(0.12f);
    }
}
