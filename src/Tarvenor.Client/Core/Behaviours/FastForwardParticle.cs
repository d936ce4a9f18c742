namespace Tarvenor.Core.Behaviours;

/// An effect that is in full swing from its first frame.
public sealed class FastForwardParticle : Component
{
    [Authored] public ParticleSystem m_particleSystem;

    /// Before it is first drawn. While this wakes, the effect is not on yet and could not play.
    protected override void OnFirstFrame()
    {
        m_particleSystem.Play(children: false);
        m_particleSystem.Simulate(m_particleSystem.MainDuration);
        if (!m_particleSystem.PlayOnWake) m_particleSystem.Stop(children: false);
    }
}
