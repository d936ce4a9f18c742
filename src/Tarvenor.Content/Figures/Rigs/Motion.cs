using Tarvenor.WorldMap.Figures;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Rigs;

/// <summary>The animations of a body type. Each one is a function of a time from 0 to 1.</summary>
abstract class Motion
{
    const int FramesPerSecond = 30;

    public PoseClip Bake(Rig rig, FigureClip clip)
    {
        float seconds = SecondsOf(clip);
        int steps = Maths.Round(seconds * FramesPerSecond);
        return new(seconds, [.. Enumerable.Range(0, steps + 1).Select(i => PoseAt(rig, clip, i / (float)steps).ToMatrices(rig))]);
    }

    /// <summary>The distance per second of the walking animation; 0 for figures that fly or float.</summary>
    public float WalkSpeed(Rig rig)
    {
        const int samples = 24;
        var places = Enumerable.Range(0, samples)
            .Select(i => Vector3.Transform(rig[FootR], PoseAt(rig, FigureClip.Walk, i / (float)samples).ToMatrices(rig)[(int)FootR]).Z).ToList();
        float step = places.Max() - places.Min();
        return step < 0.2f ? 0 : 2 * step / SecondsOf(FigureClip.Walk);
    }

    /// <param name="depth">1 at rest, less while walking.</param>
    protected virtual void Breathe(Pose p, float t, float depth)
    {
        float breath = Wave(t) * depth, late = Wave(t - 0.15f) * depth, twitch = 8 * MathF.Max(0, Wave(t * 2)) * depth;
        p.Turn(Chest, -2.5f * breath);
        p.Turn(Neck, 3 * late, 6 * breath);
        p.Turn(Head, 3 * late, 10 * breath);
        p.Turn(Jaw, 3 * breath);
        p.Turn(Tail1, 3 * breath, 12 * Wave(t - 0.1f) * depth);
        p.Turn(Tail2, 0, 15 * Wave(t - 0.25f) * depth);
        p.Turn(Tail3, 0, 18 * Wave(t - 0.4f) * depth);
        p.Turn(EarR, 0, twitch);
        p.Turn(EarL, 0, -twitch);
        p.Turn(Extra, 3 * late);
    }

    protected abstract void Walk(Pose p, float t, float stride);
    /// <param name="back">Rises and falls during the wind-up.</param>
    /// <param name="hit">Rises and falls during the strike.</param>
    protected abstract void Attack(Pose p, float back, float hit);
    /// <param name="sink">Rises first, while the legs collapse.</param>
    /// <param name="fall">Rises after `sink`.</param>
    protected abstract void Die(Pose p, float t, float sink, float fall);

    /// <param name="gather">Rises and falls first, while the figure crouches.</param>
    /// <param name="roar">Rises and falls after `gather`, while the figure is fully upright.</param>
    protected abstract void Rouse(Pose p, float gather, float roar);
    /// <summary>The posture of a captive with a lowered head.</summary>
    /// <param name="depth">1 for figures with enough space below their head.</param>
    protected virtual void Bow(Pose p, float depth)
    {
        p.Turn(Chest, 6 * depth);
        p.Turn(Neck, 16 * depth);
        p.Turn(Head, 18 * depth);
        p.Turn(Tail1, -14);
        p.Turn(Tail2, -10);
    }
    /// <summary>Keeps the feet at their position.</summary>
    /// <param name="lift">The height to which the front feet are raised, if there are any.</param>
    protected virtual void PlantFeet(Pose p, float lift)
    {
        p.Plant(LegL);
        p.Plant(LegR);
    }

    /// <summary>The posture while the figure is hit.</summary>
    protected virtual void Stand(Pose p) { }

    protected static float Wave(float t) => MathF.Sin(t * MathF.Tau);

    protected static float Smooth(float t, float from, float to)
    {
        float share = Maths.Clamp01((t - from) / (to - from));
        return share * share * (3 - 2 * share);
    }

    protected static void SwayArms(Pose p, float t, float depth, float spread)
    {
        p.TurnBoth(ArmR, 4 * Wave(t) * depth, 0, spread * Wave(t) * depth);
        p.TurnBoth(ForeR, -6 * Wave(t - 0.15f) * depth);
    }

    /// <summary>Swings a leg, specified by its upper bone, and bends it during the forward movement.</summary>
    protected static void Step(Pose p, Bone thigh, float t, float swing, float bend)
    {
        float angle = -Wave(t) * swing, lift = MathF.Max(0, Wave(t + 0.25f)) * bend;
        p.Turn(thigh, angle - lift * 0.35f);
        p.Turn(thigh + 1, lift);
        p.Turn(thigh + 2, -angle * 0.6f - lift * 0.3f);
    }

    static float SecondsOf(FigureClip clip) => clip switch
    {
        FigureClip.Idle => 3.2f,
        FigureClip.Walk => 1.1f,
        FigureClip.Attack => 1.2f,
        FigureClip.Hit => 0.5f,
        FigureClip.Evolve => 2.6f,
        FigureClip.Captive => 4.4f,
        _ => 1.6f,
    };

    Pose PoseAt(Rig rig, FigureClip clip, float t)
    {
        var p = new Pose();
        switch (clip)
        {
            case FigureClip.Idle:
                Breathe(p, t, 1);
                PlantFeet(p, 0);
                break;
            case FigureClip.Evolve:
                float roar = Smooth(t, 0.24f, 0.4f) - Smooth(t, 0.7f, 1);
                Breathe(p, t, 1 - roar);
                Rouse(p, Smooth(t, 0, 0.2f) - Smooth(t, 0.2f, 0.34f), roar);
                PlantFeet(p, roar);
                break;
            case FigureClip.Captive:
                Breathe(p, t, 0.5f);
                Bow(p, rig.Bow);
                PlantFeet(p, 0);
                break;
            case FigureClip.Walk:
                Walk(p, t, rig.Stride);
                break;
            case FigureClip.Attack:
                Attack(p, back: Smooth(t, 0, 0.3f) - Smooth(t, 0.34f, 0.46f), hit: Smooth(t, 0.34f, 0.46f) - Smooth(t, 0.62f, 1));
                break;
            case FigureClip.Hit:
                Stand(p);
                Flinch(p, Smooth(t, 0, 0.25f) - Smooth(t, 0.35f, 1));
                break;
            case FigureClip.Die:
                Flinch(p, Smooth(t, 0, 0.1f) - Smooth(t, 0.2f, 0.5f));
                Die(p, t, sink: Smooth(t, 0.1f, 0.45f), fall: Smooth(t, 0.35f, 0.75f));
                break;
        }
        p.Turn(Jaw, clip == FigureClip.Captive ? 0 : rig.Gape);
        if (clip == FigureClip.Die) return p;
        p.TurnBoth(ArmR, -rig.Carry * 0.3f);
        p.TurnBoth(ForeR, -rig.Carry * 0.7f);
        p.TurnBoth(HandR, rig.Carry);
        return p;
    }

    static void Flinch(Pose p, float k)
    {
        p.MoveBody(0, -0.06f * k, -0.38f * k);
        p.Turn(Root, -11 * k, 10 * k);
        p.Turn(Neck, -24 * k);
        p.Turn(Head, 32 * k, 24 * k);
        p.TurnBoth(ArmR, -20 * k, 0, 18 * k);
        p.Turn(Tail1, 0, 34 * k);
    }
}
