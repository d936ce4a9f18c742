/*
 * Builds a heavy four-legged figure whose detail depends on the look number. Draw lays down trunk,
 * legs, tail and armour, has DrawHead add the face and horns, and then wraps three plates around
 * the trunk.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>Plated like a wall, with two glowing horns.</summary>
sealed class Rhino(int look) : FourLeggedFigure(look, s_palette, s_body)
{
    static readonly Palette s_palette = new("#A58A78", "#C7A98E", "#5B5060", "#B5442E", Palette.Siege, "#FFD070");
    static readonly Physique s_body =
        new()
        {
            Length = 2,
            Shoulder = 1.5f,
            Hip = 1.45f,
            Chest = 0.82f,
            Waist = 0.74f,
            Rump = 0.7f,
            Depth = 1.02f,
            NeckUp = -0.12f,
            NeckGirth = 0.52f,
            Leg = 0.25f,
        };

    protected override void Draw()
    {
        // Cuts the swing of the front legs in a walk from 27 to 18.9 degrees.
        Rig.Stride = 0.7f;
        TrunkAndLegs(Feet.Columns);
        Tail(TailRoot, length: 0.9f, girth: 0.09f, rise: 0.2f);
        Armour();
        OnHead(1.3f, DrawHead);
        Underside = null;
        // The rear plate hangs on the hips, so it turns with the hindquarters and not with the
        // chest.
        foreach (var (z, w, bone) in new[] { (0.72f, 0.87f, Chest), (0.08f, 0.85f, Chest), (-0.62f, 0.83f, Hips) })
        {
            using var _ = On(bone);
            // Flares towards the front and then closes: a w of 0.87 gives widths of 0.84, 0.90 and
            // 0.78.
            Tube(Look == 3 ? Cloth : Skin.Shaded(0.9f), 8,
                (0, 1.55f, z - 0.3f, w * 0.97f, w), (0, 1.56f, z + 0.2f, w * 1.04f, w * 1.08f), (0, 1.55f, z + 0.24f, w * 0.9f, w * 0.95f));
            // At 1.07 w the rim stands out from the plate, which is at most 1.04 w wide.
            if (Look > 1) Tube(Trim, 8, (0, 1.56f, z + 0.17f, w * 1.07f, w * 1.11f), (0, 1.56f, z + 0.27f, w * 1.07f, w * 1.11f));
        }
    }

    void DrawHead()
    {
        Snout(new(0.36f, 0.34f), new(0.25f, 0.22f, 0.72f), drop: 0.24f);
        Eyes(new(0.29f, 0.1f, 0.28f), 0.085f, turn: 50, tilt: 20);
        Ears(new(0.22f, 0.32f, -0.12f), () => Spike(Dark, default, new(0.1f, 0.3f, -0.05f), 0.11f, 4, 0.6f));
        float horn = Grown(0.7f, 1.2f);
        Tube(Dark, 6, (0, -0.08f, 0.74f, 0.2f), (0, 0.12f, 0.84f, 0.16f));
        // Starts at 0.1, just inside the dark collar that ends at 0.12, so no gap shows. The
        // factor leaves this base alone and moves only the upper points: 1.2 puts the tip at
        // 1.104.
        Tube(Glow, 6, (0, 0.1f, 0.83f, 0.15f), (0, 0.42f * horn, 0.98f, 0.1f), (0, 0.92f * horn, 0.9f, 0));
        Spike(Glow, new(0, 0.16f, 0.46f), new(0, 0.46f * horn, 0.46f), 0.11f, 5);
        if (Look == 3) Box(Gold, new(0, 0.26f, 0.2f), new(0.5f, 0.12f, 0.34f), 0.8f);
    }
}
