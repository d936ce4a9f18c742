/*
 * Assembles a slim four-legged figure: body first, then harness, head, collar and a tail that ends
 * in a flame. Draw passes DrawHead to OnHead, which supplies the frame for the head's coordinates.
 * The look adds detail in steps, with ear rings from the second and a headpiece from the third.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>Slim and dark, with tall ears and a flame on its raised tail.</summary>
sealed class Cat(int look) : FourLeggedFigure(look, s_palette, s_body)
{
    static readonly Palette s_palette = new("#54488C", "#8D7CC0", "#352C60", "#B8324E", Palette.Assassin, "#FFE36A");
    static readonly Physique s_body =
        new() { Length = 1.8f, Shoulder = 1.55f, Hip = 1.6f, Chest = 0.5f, Waist = 0.36f, Rump = 0.46f, Depth = 1.15f, Leg = 0.185f };

    protected override void Draw()
    {
        TrunkAndLegs(Feet.Paws);
        Saddle();
        Armour();
        OnHead(1.3f, DrawHead);
        // The collar is offset from Rig[Neck] instead of using fixed coordinates, so it moves
        // along when the physique shifts the neck. Its three parts share one tilted frame.
        using (On(Neck))
        using (At(Rig[Neck] + new Vector3(0, 0.2f, 0.22f), turnX: 42))
        {
            Band(Trim, default, 0.42f, 0.44f, 0.14f);
            Band(Cloth, new(0, -0.12f, 0), 0.47f, 0.49f, 0.12f);
            Gem(new(0, -0.16f, 0.52f), 0.12f, 0.18f);
        }
        var tip = Tail(TailRoot, length: 2.5f, girth: 0.13f, rise: 0.95f, tip: 0.7f);
        using (On(Tail3))
        {
            Band(Trim, tip, 0.13f, 0.13f, 0.1f, 6);
            // Scaling happens around the tail's tip, because At makes the tip the origin. The
            // flame grows upward from there, while the band outside this scope keeps its size.
            using (At(tip, scale: Grown(0.8f, 1.3f)))
                Tube(Glow, 5, (0, 0.04f, 0, 0.11f), (0, 0.24f, -0.14f, 0.16f, 0.2f), (0, 0.5f, -0.16f, 0.12f, 0.16f), (0, 0.82f, 0.12f, 0));
        }
    }

    void DrawHead()
    {
        Snout(new(0.34f, 0.3f), new(0.15f, 0.1f, 0.3f), drop: 0.12f);
        Eyes(new(0.18f, 0.1f, 0.24f), 0.105f, turn: 28, tilt: 24);
        Box(Ink, new(0, -0.09f, 0.5f), new(0.11f, 0.07f, 0.06f));
        Ears(new(0.2f, 0.22f, -0.02f), () =>
        {
            Plate(Skin, 0.1f, (-0.14f, -0.05f), (0.15f, -0.05f), (0.16f, 0.22f), (0.08f, 0.62f), (-0.08f, 0.3f));
            using (At(new(0.02f, 0.02f, 0.06f))) Plate(Paint.Hex("#E08AA0"), 0.03f, (-0.07f, 0), (0.08f, 0), (0.06f, 0.36f));
            if (Look > 1) Band(Gold, new(0.12f, 0.2f, 0), 0.07f, 0.09f, 0.05f, 6);
        });
        // The headpiece must stay last: whatever is added below this return is missing from the
        // first two looks.
        if (Look < 3) return;
        Box(Gold, new(0, 0.28f, 0.22f), new(0.46f, 0.09f, 0.16f));
        Spike(Glow, new(0, 0.3f, 0.3f), new(0, 0.62f, 0.22f), 0.07f);
    }
}
