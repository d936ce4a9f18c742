/*
 * Draws a stooping two-legged figure from the shared body parts plus its own head, fur and club.
 * Draw starts with TorsoAndLegs, because the cuffs and the club need the hand joint, and then adds
 * clothes, head and club. Higher looks add shoulder plates, and look 3 a gold disc on the chest.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>Stoops under a ruff of fur and carries a club with a hot stone in its head.</summary>
sealed class Baboon(int look) : TwoLeggedFigure(look, s_palette, s_body)
{
    static readonly Palette s_palette = new("#8C7468", "#C9A98E", "#B8A894", "#B5442E", Palette.Siege, "#FFD070");
    /// <summary>
    /// Waist and NeckOut aren't set, so the defaults of 0.48 and 0.35 apply.
    /// </summary>
    static readonly Physique s_body = new()
    {
        Hip = 1.05f,
        Shoulder = 2,
        Chest = 0.66f,
        Depth = 0.82f,
        Lean = 0.3f,
        Breadth = 0.72f,
        Arm = 0.25f,
        ArmLength = 1.75f,
        Hand = 0.27f,
        Leg = 0.24f,
        NeckUp = 0.2f,
        NeckGirth = 0.4f,
    };

    protected override void Draw()
    {
        Rig.Stride = 0.9f;
        TorsoAndLegs(Skin);
        Kilt(0.5f);
        Cuffs(Trim);
        OnHead(1.25f, DrawHead);
        Club();
        if (Look > 1) ShoulderPlates(Cloth, 0.34f);
        // This scope lasts to the end of the method, so the disc and the ruff move with the chest.
        using var _ = On(Chest);
        if (Look == 3) Tube(Gold, 8, (0, 1.72f, 0.81f, 0.26f), (0, 1.72f, 0.91f, 0.24f));
        for (int i = 0; i < 9; i++)
        {
            // The angles run from -2 to 2 radians, with 0 at the back, so the ruff is open at the
            // front. Odd spikes are paler and end 0.1 higher.
            var (sin, cos) = MathF.SinCos((i - 4) * 0.5f);
            Spike(Dark.Mixed(White, i % 2 * 0.3f), new(sin * 0.5f, 2.16f, 0.22f - cos * 0.28f),
                new(sin, 1.42f + 0.1f * (i % 2), 0.05f - cos * 0.72f), 0.28f, 4, 0.6f);
        }
    }

    void DrawHead()
    {
        Blob(Dark, new(0, 0.18f, -0.06f), new(0.4f, 0.32f, 0.36f), 8, 4);
        Snout(new(0.34f, 0.3f), new(0.18f, 0.15f, 0.44f), drop: 0.13f, jawThickness: 0.75f);
        Eyes(new(0.16f, 0.15f, 0.27f), 0.085f, turn: 16, tilt: 18);
        Ears(new(0.36f, 0.06f, 0), () => Blob(Belly, default, new(0.08f, 0.13f, 0.1f), 5));
        Tube(Paint.Hex("#D2483E"), 5, (0, 0.15f, 0.26f, 0.06f), (0, 0.03f, 0.6f, 0.09f, 0.07f), (0, 0, 0.66f, 0.1f, 0.06f));
        foreach (int _ in BothSides()) Tube(Paint.Hex("#4F8FD0"), 5, (0.13f, 0.07f, 0.28f, 0.07f), (0.13f, -0.03f, 0.54f, 0.078f));
        for (int i = 0; i < 11; i++)
        {
            // Here 0 points up and the ends are at about 135 degrees to either side, which leaves
            // a gap under the chin.
            var (sin, cos) = MathF.SinCos((i - 5) * 0.47f);
            float length = i % 2 == 0 ? 0.78f : 0.7f;
            Spike(Dark.Mixed(Skin, i % 2 * 0.35f), new(sin * 0.26f, cos * 0.24f + 0.06f, -0.04f),
                new(sin * length, cos * length * 0.8f, -0.42f), 0.3f, 5, 0.8f);
        }
    }

    void Club()
    {
        // The three scopes nest and are disposed in reverse order, which restores the earlier bone
        // and placement. The head's position is thus relative to the tilted grip.
        using var hand = On(HandR);
        using var grip = At(Fist, turnX: -8);
        Tube(Wood, 6, (0, 0, -0.6f, 0.07f), (0, 0.1f, 1, 0.1f));
        using var head = At(new(0, 0.1f, 1.2f), scale: Grown(0.8f, 1.3f));
        Blob(Paint.Hex("#6B5F68"), default, new(0.34f), 6, 4, 0.12f);
        // Five spikes at steps of 72 degrees make a full circle around the shaft's axis.
        for (int i = 0; i < 5; i++)
            using (At(default, turnZ: i * 72)) Spike(Glow, new(0, 0.2f, 0), new(0, 0.52f, 0.08f), 0.13f);
    }
}
