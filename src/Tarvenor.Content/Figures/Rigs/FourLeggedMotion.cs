/*
 * Poses a body whose front legs are the arm bones, so the arm turns here move legs. Motion chooses
 * the clip and supplies the progress values. Walk and Attack swing the legs freely, while the
 * standing clips call PlantFeet last, which makes ToMatrices bend the legs back to their rest
 * positions.
 */
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Rigs;

/// <summary>The animations of figures that walk on four legs.</summary>
sealed class FourLeggedMotion : Motion
{
    protected override void Walk(Pose p, float t, float stride)
    {
        Breathe(p, t, 0.3f);
        // Diagonal legs move almost together: the right hind leg is only 0.12 of a cycle ahead of
        // the left front leg, and the other pair follows half a cycle later.
        Step(p, ArmL, t, 27 * stride, 42 * stride);
        Step(p, ArmR, t + 0.5f, 27 * stride, 42 * stride);
        Step(p, LegL, t + 0.62f, 25 * stride, 30 * stride);
        Step(p, LegR, t + 0.12f, 25 * stride, 30 * stride);
        // Rises twice per cycle, once for each diagonal pair.
        p.MoveBody(0, 0.05f * Wave(t * 2) * stride, 0);
        p.Turn(Hips, 0, 3 * Wave(t), 3 * Wave(t + 0.25f));
        p.Turn(Chest, 2 * Wave(t * 2), -5 * Wave(t));
        p.Turn(Neck, 4 * Wave(t * 2 + 0.2f));
    }

    protected override void Attack(Pose p, float back, float hit)
    {
        p.Turn(Root, -20 * back + 6 * hit);
        p.MoveBody(0, 0.22f * back, -0.35f * back + 0.55f * hit);
        // Cancels the rearing of the root: at full wind-up, -20 + 20 leaves the hind thighs at
        // their rest angle.
        p.TurnBoth(LegR, 20 * back + 14 * hit);
        p.TurnBoth(ShinR, 6 * back);
        // Raises the right front leg higher than the left, so the blow comes from one paw.
        p.Turn(ArmR, -52 * back - 24 * hit);
        p.Turn(ForeR, 64 * back);
        p.Turn(ArmL, -36 * back - 10 * hit);
        p.Turn(ForeL, 58 * back);
        p.Turn(Neck, -14 * back + 16 * hit);
        p.Turn(Head, -12 * back + 6 * hit);
        p.Turn(Jaw, 26 * back + 8 * hit);
        p.Turn(Tail1, -26 * back + 16 * hit);
        p.Turn(Tail2, -18 * back + 14 * hit);
    }

    protected override void Rouse(Pose p, float gather, float roar)
    {
        p.MoveBody(0, -0.16f * gather, -0.1f * gather - 0.2f * roar);
        p.Turn(Root, 4 * gather - 22 * roar);
        p.TurnBoth(ArmR, -46 * roar);
        p.TurnBoth(ForeR, 70 * roar);
        p.Turn(Neck, 14 * gather - 10 * roar);
        p.Turn(Head, 10 * gather - 8 * roar);
        p.Turn(Jaw, 30 * roar);
        p.Turn(Tail1, -20 * roar);
        p.Turn(Tail2, -18 * roar);
        p.Scale(Extra, 1 + 0.3f * roar);
    }

    protected override void PlantFeet(Pose p, float lift)
    {
        base.PlantFeet(p, lift);
        // At a lift of 1 the share is 0 and the front legs keep the turns from Rouse; at 0 they
        // stay on the ground.
        p.Plant(ArmL, 1 - lift);
        p.Plant(ArmR, 1 - lift);
    }

    protected override void Die(Pose p, float t, float sink, float fall)
    {
        // The forward tilt of the sinking fades out as the body rolls onto its side.
        p.Turn(Root, 8 * sink - 8 * fall, 0, 82 * fall);
        // Goes down by 0.2 while the legs collapse, then up to 0.66 and sideways by 0.9, because
        // the roll turns around the root joint.
        p.MoveBody(0.9f * fall, 0.66f * fall - 0.2f * sink * (1 - fall), 0);
        p.TurnBoth(ArmR, -30 * sink);
        p.TurnBoth(ForeR, 70 * sink);
        p.TurnBoth(LegR, 18 * sink);
        p.Turn(Neck, 14 * fall);
    }
}
