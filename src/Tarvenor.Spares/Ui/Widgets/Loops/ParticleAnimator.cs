namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Drives the emission rate of the particle system on the same object.</summary>
public sealed class ParticleAnimator : CurveAnimator
{
    /// <summary>Particles per second.</summary>
    [Authored] public Curve m_emitCurve = s_ramp;
    ParticleSystem m_particleSystem;

    protected override void OnWake() => m_particleSystem = Get<ParticleSystem>()!;
    protected override void Apply(float samplePos) => m_particleSystem.RateOverTime = m_emitCurve.Evaluate(samplePos);
}
