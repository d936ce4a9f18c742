namespace Tarvenor.Ui.Widgets.Loops;

/// Drives the emission rate of the particle system on the same object.
public sealed class ParticleAnimator : CurveAnimator
{
    /// Particles per second.
    [Authored] public Curve m_emitCurve = s_ramp;
    ParticleSystem m_particleSystem;

    protected override void OnWake() => m_particleSystem = Get<ParticleSystem>()!;
    protected override void Apply(float samplePos) => m_particleSystem.RateOverTime = m_emitCurve.Evaluate(samplePos);
}
