/*
 * Poses upright figures by turning the bones of the Pose each method receives; no state is kept
 * between calls. Walk starts from a shallow Breathe, which runs Motion's version and then sways
 * the arms, and adds the stride on top. Attack and Rouse blend each angle linearly from two
 * weights, so a weight of 0 drops its share. Die multiplies its weights as well, to let one phase
 * replace the other.
 */
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Rigs;

/// <summary>The animations of figures that walk upright.</summary>
sealed class TwoLeggedMotion : Motion
{
    protected override void Breathe(Pose p, float t, float depth)
    {
        base.Breathe(p, t, depth);
        SwayArms(p, t, depth, spread: 4);
    }

    protected override void Walk(Pose p, float t, float stride)
    {
        Breathe(p, t, 0.3f);
        Step(p, LegL, t, 32 * stride, 50 * stride);
        // The right leg makes the same step as the left, half a unit of t later, which keeps the
        // legs out of step.
        Step(p, LegR, t + 0.5f, 32 * stride, 50 * stride);
        p.MoveBody(0, 0.07f * Wave(t * 2) * stride, 0);
        p.Turn(Hips, 3, 8 * Wave(t), 3 * Wave(t + 0.25f));
        // The second angles of hips, chest and head are 8, -16 and 8 times the same wave, so they
        // sum to zero; change them together.
        p.Turn(Chest, 3, -16 * Wave(t));
        p.Turn(Head, 0, 8 * Wave(t));
        p.Turn(ArmL, 28 * Wave(t));
        p.Turn(ArmR, 22 * Wave(t + 0.5f));
        p.TurnBoth(ForeR, -14);
        p.Turn(Tail1, 0, 14 * Wave(t));
    }

    protected override void Attack(Pose p, float back, float hit)
    {
        p.MoveBody(0, -0.06f * hit, 0.34f * hit);
        p.Turn(Hips, -8 * back + 10 * hit, 18 * back - 16 * hit);
        p.Turn(Chest, -10 * back + 18 * hit, 22 * back - 26 * hit);
        // At back = 1 and hit = 0 the first angle is -150, at back = 0 and hit = 1 it is -62,
        // which makes the blow a swing of 88.
        p.Turn(ArmR, -150 * back - 62 * hit, 0, 18 * back);
        p.Turn(ForeR, -48 * back - 8 * hit);
        p.Turn(ArmL, -34 * back + 34 * hit, 0, -14 * back);
        p.Turn(ForeL, -34 * back);
        p.Turn(LegL, -32 * hit);
        p.Turn(ShinL, 24 * hit);
        p.Turn(LegR, 24 * hit - 8 * back);
        p.Turn(Head, 6 * back - 8 * hit, -24 * back + 18 * hit);
        p.Turn(Jaw, 18 * hit);
    }

    protected override void Rouse(Pose p, float gather, float roar)
    {
        p.MoveBody(0, -0.22f * gather, 0);
        p.Turn(Hips, 8 * gather);
        p.Turn(Chest, 16 * gather - 14 * roar);
        p.Turn(Head, 8 * gather - 14 * roar);
        p.Turn(Jaw, 26 * roar);
        p.TurnBoth(ArmR, -18 * gather - 30 * roar, 0, -8 * gather + 62 * roar);
        p.TurnBoth(ForeR, -40 * gather - 34 * roar);
        p.Scale(Extra, 1 + 0.3f * roar);
    }

    protected override void Die(Pose p, float t, float sink, float fall)
    {
        // Kneeling fades out as the fall takes over: with sink = 1 it is 1 at fall = 0, 0.5 at
        // fall = 0.5 and 0 at fall = 1. The body's offset thus goes from -0.35 to 0.3.
        float kneel = sink * (1 - fall);
        p.Turn(Root, -84 * fall);
        p.MoveBody(0, 0.3f * fall - 0.35f * kneel, 0);
        p.TurnBoth(LegR, -46 * kneel);
        p.TurnBoth(ShinR, 82 * kneel + 20 * fall);
        p.TurnBoth(ArmR, -30 * fall, 0, 52 * fall);
    }
}
