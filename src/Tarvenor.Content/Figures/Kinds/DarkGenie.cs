/*
 * Composes a hooded figure that ends in smoke instead of legs, with clawed hands and an orb in
 * front of its chest. Draw works from the torso outward, and OnBoth takes a callback that
 * describes one arm or hand only. The orb hangs on the spare bone Extra, which Orb places itself.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>A gold mask under a deep hood, and an orb that floats before it.</summary>
sealed class DarkGenie(int look) : GenieFigure(look, s_palette, Genie(chest: 0.54f, arm: 0.17f))
{
    static readonly Palette s_palette = new("#5B4A9A", "#7F6CC0", "#2E2452", "#3A2A6E", Palette.Underworld, "#FFFFFF");

    protected override void Draw()
    {
        TorsoAndSmoke(Dark, Skin);
        Kilt(0.5f);
        Collar();
        using (On(Chest)) Tube(Dark, 8, (0, 1.7f, -0.3f, 0.7f, 0.12f), (0, 2.5f, -0.2f, 0.56f, 0.3f), (0, 2.86f, -0.05f, 0.36f, 0.3f));
        OnHead(1.2f, DrawHead);
        OnBoth(ForeR, () => Tube(Cloth, 7, (Fist.X, Fist.Y + 0.72f, Fist.Z - 0.16f, 0.2f), (Fist.X + 0.02f, Fist.Y + 0.14f, Fist.Z - 0.06f, 0.38f, 0.42f)));
        OnBoth(HandR, () =>
        {
            for (int claw = -1; claw <= 1; claw++) Spike(Skin, Fist, Fist + new Vector3(claw * 0.17f, -0.34f, 0.14f), 0.08f);
        });
        Orb();
    }

    void DrawHead()
    {
        Tube(Dark, 8, (0, -0.12f, -0.08f, 0.42f, 0.36f), (0, 0.24f, -0.08f, 0.45f, 0.4f), (0, 0.56f, -0.12f, 0.3f, 0.28f), (0, 0.86f, -0.32f, 0));
        using (At(new(0, 0, 0.32f))) Plate(Gold, 0.1f, (0, -0.28f), (0.17f, -0.08f), (0.24f, 0.2f),
            (0.14f, 0.4f), (-0.14f, 0.4f), (-0.24f, 0.2f), (-0.17f, -0.08f));
        foreach (int _ in BothSides())
        {
            // The eyes sit at z 0.385, ahead of the mask's plane at 0.32, so that the gold does
            // not cover them.
            using (At(new(0.105f, 0.16f, 0.385f))) Plate(Glow, 0.06f, (-0.1f, -0.01f), (0.11f, 0.06f), (0.02f, -0.06f));
            if (Look > 1) Tube(Gold, 5, (0.3f, 0.42f, -0.05f, 0.09f), (0.56f, 0.6f, -0.05f, 0.08f), (0.5f, Grown(0.75f, 1.15f), 0, 0));
        }
    }

    void Orb()
    {
        // The joint is placed at the orb's centre before anything is bound to it, so a rotation of
        // the bone turns the orb and its gems around that centre.
        Rig[Extra] = new(0, 1.75f, 1);
        using var _ = On(Extra);
        Blob(Glow, Rig[Extra], new(Grown(0.16f, 0.26f)), 7, 4);
        // The look is part of the loop condition, so the first look gets no gems. Otherwise three
        // stand 2.1 radians apart, about a third of a turn, at a distance of 0.46; the first is
        // straight above the orb.
        for (int i = 0; i < 3 && Look > 1; i++) Gem(Rig[Extra] + new Vector3(MathF.Sin(i * 2.1f), MathF.Cos(i * 2.1f), 0) * 0.46f, 0.06f, 0.1f);
    }
}
