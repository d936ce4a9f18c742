/*
 * Poses winged figures, with RaiseWings as the shared link between resting and open wings. A share
 * of 1 gives the folded position of Stand, which Breathe applies too, 0 leaves the wings as
 * modelled, and a negative share turns them the other way. Rouse and Die pass their own weights to
 * it, while Walk computes a wing beat from t instead.
 */
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Rigs;

/// <summary>The animations of figures with wings, which fly instead of walking.</summary>
sealed class WingedMotion : Motion
{
    /// <summary>The fraction of a wing beat for the downstroke, which is faster than the upstroke.</summary>
    const float Downstroke = 0.42f;

    protected override void Stand(Pose p) => RaiseWings(p, 1);

    protected override void Breathe(Pose p, float t, float depth)
    {
        base.Breathe(p, t, depth);
        Stand(p);
        SwayArms(p, t, depth, spread: 10);
    }

    protected override void Walk(Pose p, float t, float stride)
    {
        // The beat falls from 1 at t = 0 to -1 at t = 0.42, then climbs back to 1 at t = 1. Both
        // branches give -1 where they meet, so the wings don't jump. The formula needs t between 0
        // and 1.
        float beat = t < Downstroke ? MathF.Cos(t / Downstroke * MathF.PI) : -MathF.Cos((t - Downstroke) / (1 - Downstroke) * MathF.PI);
        // The outer wing follows this separate wave, not the beat of the upper arm, so the joints
        // don't move as one stiff piece.
        float lag = Wave(t + 0.12f);
        // The body moves against the wings: its offset is 0.59 at beat = 1 and 0.91 at beat = -1,
        // so the downstroke lifts it.
        p.MoveBody(0, 0.75f - 0.16f * beat, 0);
        p.Turn(Root, 16);
        p.Turn(Neck, -8);
        p.TurnBoth(ArmR, 0, 0, 30 * beat - 14);
        p.TurnBoth(ForeR, 0, 0, 26 * lag);
        p.TurnBoth(HandR, 0, 0, 24 * lag);
        p.TurnBoth(LegR, 42);
        p.TurnBoth(ShinR, 20);
        p.Turn(Tail1, -10 - 6 * beat);
    }

    protected override void Attack(Pose p, float back, float hit)
    {
        p.MoveBody(0, 1.1f * back + 0.5f * hit, -0.4f * back + 0.8f * hit);
        p.Turn(Root, -30 * back + 24 * hit);
        p.TurnBoth(ArmR, 0, 0, 42 * back - 30 * hit);
        p.TurnBoth(ForeR, 0, 0, 16 * back - 22 * hit);
        p.TurnBoth(LegR, -46 * back - 60 * hit);
        p.Turn(Neck, -18 * back + 24 * hit);
        p.Turn(Head, 8 * back);
        p.Turn(Jaw, 24 * back + 14 * hit);
        p.Turn(Tail1, 16 * back - 20 * hit);
    }

    protected override void Rouse(Pose p, float gather, float roar)
    {
        // The negative share reverses each angle of RaiseWings: at roar = 1 the upper arms get 72,
        // -12 and -30.
        RaiseWings(p, -roar);
        p.MoveBody(0, -0.16f * gather, 0);
        p.Turn(Root, 10 * gather - 12 * roar);
        p.TurnBoth(ArmR, 0, 0, 34 * roar);
        p.TurnBoth(ForeR, 0, 0, 14 * roar);
        p.Turn(Neck, 14 * gather - 14 * roar);
        p.Turn(Head, 8 * gather + 4 * roar);
        p.Turn(Jaw, 26 * roar);
        p.Turn(Tail1, -12 * roar);
    }

    protected override void Die(Pose p, float t, float sink, float fall)
    {
        // At sink = 0 this equals Stand, so dying starts from folded wings; at sink = 1 they are
        // back in their modelled position.
        RaiseWings(p, 1 - sink);
        p.MoveBody(0, -0.72f * fall, 0);
        p.Turn(Root, 12 * fall);
        p.TurnBoth(LegR, -62 * fall);
        p.TurnBoth(ShinR, 96 * fall);
        p.Turn(Neck, 34 * fall);
        p.Turn(Head, 26 * fall, 20 * fall);
        p.TurnBoth(ArmR, 0, 0, 20 * sink - 34 * fall);
        p.TurnBoth(ForeR, 0, 0, 12 * fall);
        p.Turn(Tail1, -14 * fall);
    }

    /// <summary>Raises the wings from their modelled, spread position, so that the feathers hang down like a cloak.</summary>
    static void RaiseWings(Pose p, float share)
    {
        p.TurnBoth(ArmR, -72 * share, 12 * share, 30 * share);
        p.TurnBoth(ForeR, 0, -26 * share);
        p.TurnBoth(HandR, 0, 52 * share);
    }
}
