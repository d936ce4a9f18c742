/*
 * Builds the proportions and body of floating figures, with smoke in place of legs. Genie fills a
 * Physique around a given chest and arm. TorsoAndSmoke draws the upper body with Torso, places
 * three tail joints below the hips and binds tapering tubes to them, whose colour shifts from top
 * to end on the way down.
 */
using Tarvenor.Content.Figures.Rigs;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Bodies;

/// <summary>Base class for figures that float on a tail of smoke.</summary>
abstract class GenieFigure(int look, Palette palette, Physique body) : UprightFigure(look, palette, body, new FloatingMotion())
{
    protected static Physique Genie(float chest, float arm, float hand = 0.25f) => new()
    {
        Hip = 1.5f,
        Shoulder = 2.45f,
        Chest = chest,
        Waist = 0.36f,
        Depth = 0.76f,
        Breadth = chest * 1.06f,
        Arm = arm,
        ArmLength = 1.5f,
        Hand = hand,
        NeckOut = 0.1f,
        NeckUp = 0.24f,
        NeckGirth = 0.26f,
        Lean = 0.04f,
    };

    protected void TorsoAndSmoke(Paint top, Paint end)
    {
        Torso();
        float y = Body.Hip, w = Body.Waist;
        Rig[Tail1] = new(0, y - 0.15f, 0);
        Rig[Tail2] = new(0, y * 0.62f, 0);
        Rig[Tail3] = new(0.05f, y * 0.34f, -0.1f);
        // Neighbouring tubes share these knots, so the colour sections meet in rings of equal
        // centre, size and bone.
        Knot upper = (0.03f, y * 0.64f, 0.04f, w * 1.2f, w * 1.15f, Tail2), lower = (-0.08f, y * 0.4f, -0.02f, w * 0.85f, w * 0.8f, Tail3);
        Tube(top, 8, (0, y + 0.1f, 0, w * 0.9f, w * 0.8f, Hips), (0, y - 0.18f, 0, w * 1.35f, w * 1.25f, Tail1), upper);
        Tube(top.Mixed(end, 0.5f), 8, upper, lower);
        // With Hip at 1.5 the rings lie at heights 0.6, 0.3, 0.15 and 0.3, so the tip curls up
        // again; radius 0 closes it to a point.
        using (On(Tail3)) Tube(end, 8, lower, (0.02f, y * 0.2f, 0, w * 0.55f), (0.3f, y * 0.1f, 0.05f, w * 0.34f), (0.56f, y * 0.2f, 0.08f, 0));
        foreach (int _ in BothSides())
            using (On(Tail2))
                Tube(top.Mixed(end, 0.3f), 5,
                    (w * 0.5f, y * 0.8f, -0.1f, w * 0.4f, w * 0.4f, Tail1), (w * 1.3f, y * 0.62f, -0.2f, w * 0.26f), (w * 1.45f, y * 0.82f, -0.35f, 0));
    }
}
