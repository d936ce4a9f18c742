/*
 * Builds a two-legged tree from a plain torso, to which it adds spikes for roots and twigs, strips
 * of bark, a bearded face and a leafy crown. Draw runs from the parts that all looks share to
 * those of looks 2 and 3, and leaves early for look 1. The tables of points hold the shapes that
 * are repeated, so a root, twig, fruit or clump of leaves can be changed there.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>A walking tree with a beard of leaves and a green gem in its hollow.</summary>
sealed class Sycamore(int look) : TwoLeggedFigure(look, s_palette, s_body)
{
    static readonly Palette s_palette = new("#9A6A42", "#B98A58", "#5FA83C", "#2F8F6A", Palette.Healer, "#D8FF9A");
    static readonly Physique s_body = new()
    {
        Hip = 0.95f,
        Shoulder = 2.05f,
        Chest = 0.56f,
        Waist = 0.5f,
        Depth = 0.85f,
        Lean = 0.05f,
        Breadth = 0.62f,
        Arm = 0.2f,
        ArmLength = 1.7f,
        Leg = 0.27f,
        NeckUp = 0.2f,
        NeckGirth = 0.46f,
    };

    /// <summary>
    /// End points on the ground, at y 0, whereas the twigs below are offsets from the fist.
    /// </summary>
    static readonly Vector3[] s_roots = [new(0.7f, 0, 0.35f), new(0.82f, 0, -0.1f), new(0.4f, 0, 0.6f), new(0.5f, 0, -0.4f)];
    static readonly Vector3[] s_twigs = [new(0.2f, -0.42f, 0.12f), new(0.02f, -0.5f, 0.22f), new(-0.18f, -0.34f, 0.22f)];
    static readonly Vector3[] s_fruit = [new(-0.72f, 0.28f, 0.36f), new(0.74f, 0.3f, 0.34f), new(0.42f, 0.5f, 0.62f)];
    static readonly (Vector3 At, float Radius)[] s_crown =
    [
        (new(0, 1.12f, -0.05f), 0.74f), (new(-0.68f, 0.84f, 0), 0.52f), (new(0.7f, 0.86f, -0.05f), 0.54f),
        (new(0.1f, 0.9f, -0.55f), 0.5f), (new(-0.1f, 0.84f, 0.42f), 0.42f),
    ];

    protected override void Draw()
    {
        Rig.Stride = 0.7f;
        TorsoAndLegs(Skin);
        OnBoth(FootR, () => Array.ForEach(s_roots, root => Spike(Skin, new(0.34f, 0.2f, 0), root, 0.13f, 5)));
        OnBoth(HandR, () => Array.ForEach(s_twigs, twig => Spike(Skin, Fist, Fist + twig, 0.09f)));
        Bark();
        OnHead(1.2f, DrawHead);
        OnHead(1, Crown);
        if (Look == 1) return;
        Cuffs(Trim);
        if (Look == 3) ShoulderPlates(Paint.Hex("#A8B0A0"), 0.36f);
        // Stays in force until the method ends, so both the belt and the cloth follow the hips.
        using var _ = On(Hips);
        Band(Trim, new(0, 1.02f, 0), 0.6f, 0.5f, 0.12f);
        Box(Cloth, new(0, 0.45f, 0.5f), new(0.4f, 0.55f, 0.06f), 1.2f);
    }

    void Bark()
    {
        using var _ = On(Chest);
        Blob(Ink, new(0, 1.52f, 0.42f), new(0.3f, 0.4f, 0.12f), 7, 4);
        // The hollow reaches z 0.54 (0.42 + 0.12), so a gem centred at 0.56 sticks out of it.
        Gem(new(0, 1.52f, 0.56f), Grown(0.14f, 0.2f), Grown(0.24f, 0.32f));
        for (int i = 0; i < 7; i++)
        {
            // Seven steps of 0.9 radians end at 5.4, which leaves a gap of about 0.88 before the
            // full circle, so the strips look evenly spread.
            var (sin, cos) = MathF.SinCos(i * 0.9f);
            Tube(Skin.Shaded(0.8f), 3, (sin * 0.5f, 1.2f, cos * 0.42f, 0.06f), (sin * 0.58f, 2, cos * 0.5f, 0.05f));
        }
    }

    void DrawHead()
    {
        Tube(Skin, 8, (0, -0.2f, 0, 0.42f, 0.4f), (0, 0.2f, 0.03f, 0.44f, 0.42f), (0, 0.55f, 0, 0.5f, 0.46f));
        Eyes(new(0.19f, 0.16f, 0.4f), 0.115f, turn: 16, tilt: -12);
        Tube(Skin, 5, (0, 0.16f, 0.4f, 0.07f), (0, -0.04f, 0.56f, 0.1f), (0, -0.1f, 0.4f, 0.07f));
        // A pose turns the jaw around this joint, so it is placed relative to the head.
        Rig[Jaw] = Rig[Head] + new Vector3(0, -0.1f, 0.3f);
        Beard(Dark.Mixed(Paint.Hex("#8FC45A"), 0.5f), top: -0.1f, front: 0.36f);
    }

    void Crown()
    {
        // Drawn before the scale below applies, so the fruit keeps its place while the leaves
        // grow.
        if (Look > 1) Array.ForEach(s_fruit, at => Gem(at, 0.1f, 0.17f));
        using var _ = At(default, scale: Grown(0.66f, 1));
        // Clumps 1 and 3 get the lighter mix of 0.45 and the others 0, so that neighbours stand
        // apart.
        foreach (var (i, (at, radius)) in s_crown.Index())
            Blob(Dark.Mixed(Paint.Hex("#93C94A"), i % 2 * 0.45f), at, new(radius, radius * 0.8f, radius), 7, 4, 0.1f);
    }
}
