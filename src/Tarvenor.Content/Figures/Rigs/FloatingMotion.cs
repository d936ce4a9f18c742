/*
 * Poses a body without walking legs, so the tail, arms and height of the body carry the movement.
 * Motion picks a clip and passes in time or progress values, and each method adds its turns to the
 * same Pose. Turns and moves add up and scales multiply, so a call to Breathe or a base method is
 * a layer below the rest.
 */
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Rigs;

/// <summary>The animations of figures that float on a tail of smoke.</summary>
sealed class FloatingMotion : Motion
{
    protected override void Breathe(Pose p, float t, float depth)
    {
        base.Breathe(p, t, depth);
        SwayArms(p, t, depth, spread: 6);
        p.MoveBody(0, 0.16f * Wave(t) * depth, 0);
    }

    /// <summary>
    /// Leaves the stride unused. The body only bobs and the legs don't turn, so the right foot
    /// keeps its z and WalkSpeed returns 0.
    /// </summary>
    protected override void Walk(Pose p, float t, float stride)
    {
        Breathe(p, t, 0.3f);
        p.Turn(Root, 14);
        p.Turn(Head, -9);
        // Adds to the bob of Breathe, 0.16 * 0.3, for a peak of 0.168.
        p.MoveBody(0, 0.12f * Wave(t), 0);
        p.Turn(Tail1, 18, 0, 8 * Wave(t));
        // Each tail bone lags 0.2 of a cycle behind the one above and swings wider, so a wave runs
        // down the smoke.
        p.Turn(Tail2, 16, 0, 12 * Wave(t - 0.2f));
        p.Turn(Tail3, 14, 0, 16 * Wave(t - 0.4f));
        p.TurnBoth(ArmR, 16 + 5 * Wave(t));
        p.TurnBoth(ForeR, -12);
    }

    protected override void Attack(Pose p, float back, float hit)
    {
        // Wind-up and strike cross-fade: halfway, both are 0.5 and z is -0.15 + 0.25 = 0.1.
        p.MoveBody(0, 0.3f * back, -0.3f * back + 0.5f * hit);
        p.Turn(Chest, -16 * back + 18 * hit);
        p.TurnBoth(ArmR, -120 * back - 84 * hit, -10 * hit, 30 * back - 6 * hit);
        p.TurnBoth(ForeR, -50 * back - 6 * hit);
        p.Turn(Tail1, 26 * back - 14 * hit);
        p.Turn(Tail2, 22 * back - 18 * hit);
        p.Turn(Head, -8 * back);
        p.Turn(Jaw, 16 * hit);
        p.Scale(Extra, 1 + 0.5f * back);
    }

    protected override void Rouse(Pose p, float gather, float roar)
    {
        p.MoveBody(0, -0.2f * gather + 0.4f * roar, 0);
        p.Turn(Chest, 12 * gather - 14 * roar);
        p.Turn(Head, 8 * gather - 10 * roar);
        p.Turn(Jaw, 18 * roar);
        p.TurnBoth(ArmR, -40 * gather - 50 * roar, 0, -12 * gather + 66 * roar);
        p.TurnBoth(ForeR, -50 * gather - 20 * roar);
        p.Turn(Tail1, 14 * roar);
        p.Scale(Extra, 1 + 0.6f * roar);
    }

    protected override void Bow(Pose p, float depth)
    {
        base.Bow(p, depth);
        p.MoveBody(0, -0.12f, 0);
        p.TurnBoth(ArmR, -10, 0, -6);
    }

    /// <summary>
    /// Without planted legs, ToMatrices skips the leg bending.
    /// </summary>
    protected override void PlantFeet(Pose p, float lift) { }

    protected override void Die(Pose p, float t, float sink, float fall)
    {
        float gone = Smooth(t, 0.35f, 0.98f);
        // Shrinks the whole figure, as all bones descend from the root, down to 3 percent.
        p.Scale(Root, 1 - 0.97f * gone);
        // Squaring delays the spin: at half progress it is 135 of 540 degrees.
        p.Turn(Root, 10 * sink, 540 * gone * gone);
        p.TurnBoth(ArmR, -40 * sink, 0, 70 * sink);
        p.Turn(Head, -20 * sink);
    }
}
