/*
 * Puts together a horned two-legged figure with a barbed tail, a mark on its chest and, from the
 * second look, wings. Draw finishes the parts on other bones first and then opens a chest scope
 * that lasts to its end. The mark and Wing rely on that scope, and Wing also on the side set up by
 * the surrounding loop.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>Horned, with a glowing mark on its chest and wings from the second look on.</summary>
sealed class Demon(int look) : TwoLeggedFigure(look, s_palette, s_body)
{
    static readonly Palette s_palette = new("#8A3550", "#B0566A", "#33253F", "#4A2F78", Palette.Underworld, "#FFE9FF");
    static readonly Physique s_body = new()
    {
        Hip = 1.4f,
        Shoulder = 2.35f,
        Chest = 0.64f,
        Waist = 0.4f,
        Depth = 0.76f,
        Lean = 0.14f,
        Breadth = 0.68f,
        Arm = 0.2f,
        ArmLength = 1.5f,
        Hand = 0.22f,
        Leg = 0.23f,
        NeckOut = 0.2f,
        NeckUp = 0.26f,
        NeckGirth = 0.28f,
    };

    protected override void Draw()
    {
        TorsoAndLegs(Dark);
        Kilt(0.62f);
        Cuffs(Trim);
        OnHead(1.15f, DrawHead);
        if (Look == 3) ShoulderPlates(Dark, 0.32f);
        var tip = Tail(new(0, 1.35f, -0.25f), length: 1.9f, girth: 0.12f, rise: 0.6f);
        // The barb is drawn in a frame at the tip that Tail returned, so it stays on the end when
        // the tail's length or rise changes.
        using (On(Tail3))
        using (At(tip, turnX: -40)) Plate(Dark, 0.08f, (-0.08f, 0), (0.08f, 0), (0.24f, 0.06f), (0, 0.46f), (-0.24f, 0.06f));

        using var chest = On(Chest);
        Gem(new(0, 2, 0.64f), 0.15f, 0.22f);
        foreach (int _ in BothSides())
        {
            Spike(Glow, new(0.12f, 2.04f, 0.6f), new(0.46f, 2.2f, 0.48f), 0.05f, 3);
            Spike(Glow, new(0.1f, 1.92f, 0.6f), new(0.34f, 1.7f, 0.52f), 0.045f, 3);
            if (Look > 1) Wing();
        }
    }

    void DrawHead()
    {
        Snout(new(0.3f, 0.34f), new(0.2f, 0.14f, 0.24f), drop: 0.12f, Dark, jawThickness: 0.9f);
        Eyes(new(0.14f, 0.1f, 0.26f), 0.09f, turn: 16, tilt: 26, Dark);
        Ears(new(0.28f, 0.02f, 0), () => Spike(Skin, default, new(0.34f, 0.12f, -0.12f), 0.1f, 4, 0.5f));
        float horn = Grown(0.65f, 1.15f);
        // One knot serves as the end of the dark tube and the start of the glowing one, so the two
        // halves of the horn meet without a gap or a step in thickness. With horn at 0.65 it lies
        // at x 0.525, y 0.619.
        Knot bend = (0.2f + 0.5f * horn, 0.32f + 0.46f * horn, 0, 0.085f);
        foreach (int _ in BothSides())
        {
            Spike(Ivory, new(0.1f, -0.26f, 0.42f), new(0.13f, -0.02f, 0.46f), 0.04f, 3);
            Tube(Dark, 6, (0.18f, 0.24f, 0, 0.13f), (0.2f + 0.3f * horn, 0.32f + 0.12f * horn, -0.05f, 0.12f), bend);
            Tube(Glow, 6, bend, (0.2f + 0.42f * horn, 0.32f + 0.9f * horn, 0.1f, 0));
        }
    }

    /// <summary>
    /// Draws one wing on the bone and side that the caller has open; called outside Draw's loop it
    /// would land elsewhere.
    /// </summary>
    void Wing()
    {
        using var _ = At(new(0.24f, 2.25f, -0.4f), turnY: 6, scale: Grown(0.3f, 1.4f));
        // The three struts fan out from (0.3, 0.55). That point and their ends are also corners of
        // the plate below, so a change to one must be made in both or the struts leave the skin's
        // edge.
        foreach (var (x, y) in new[] { (0.6f, -0.2f), (0.9f, -0.35f), (1.25f, 0.3f) }) Tube(Dark, 4, (0.3f, 0.55f, 0, 0.05f), (x, y, 0, 0.02f, 0.04f));
        Plate(Cloth.Mixed(Dark, 0.3f), 0.04f, (0, 0), (0.3f, 0.55f), (1, 0.95f), (1.25f, 0.3f), (0.98f, 0.1f), (0.9f, -0.35f), (0.6f, -0.2f), (0.4f, -0.5f));
    }
}
