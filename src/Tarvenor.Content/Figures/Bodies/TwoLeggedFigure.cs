/*
 * Adds legs and boots to the upper body of an upright figure. TorsoAndLegs draws the trunk once
 * through Torso, then draws the right leg's shape twice, the second time under the mirror of
 * BothSides.
 */
using Tarvenor.Content.Figures.Rigs;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Bodies;

/// <summary>Base class for figures that walk on two legs.</summary>
abstract class TwoLeggedFigure(int look, Palette palette, Physique body) : UprightFigure(look, palette, body, new TwoLeggedMotion())
{
    protected void TorsoAndLegs(Paint boots)
    {
        Torso();
        float x = Body.Waist * 0.62f, w = Body.Leg, y = Body.Hip - w * 0.6f;
        foreach (int side in BothSides())
        {
            var (leg, shin, foot) = Limb(side, LegR, new(x, y, 0), new(x, y * 0.52f, 0.04f), new(x, w * 0.7f, 0));
            Tube(Skin, 7,
                (x * 0.85f, y + w, 0, w * 1.1f, w * 1.15f, leg), (x * 1.06f, y - w * 0.3f, 0.02f, w * 1.25f, w * 1.35f, leg),
                (x * 1.12f, y * 0.5f, 0.05f, w * 0.9f, w, shin),
                (x * 1.14f, w * 0.7f, -0.03f, w * 0.72f, w * 0.76f, foot), (x * 1.14f, 0.03f, 0, w * 0.8f, w * 0.9f, foot));
            // The scale makes the boot's numbers multiples of the leg radius: with Leg at 0.24,
            // the toe at 1.9 lies 0.456 in front of the ankle.
            using (On(foot))
            using (At(new(x * 1.14f, 0, 0), scale: w))
                Tube(boots, 6, (0, 0.42f, -0.95f, 0.75f, 0.42f), (0.04f, 0.52f, 0.6f, 1, 0.52f), (0.1f, 0.3f, 1.9f, 0.85f, 0.3f));
        }
    }
}
