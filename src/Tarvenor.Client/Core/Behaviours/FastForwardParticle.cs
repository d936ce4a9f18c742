namespace Tarvenor.Core.Behaviours;

/// <summary>An effect that is in full swing from its first frame.</summary>
public sealed class FastForwardParticle : Component
{
    [Authored] public ParticleSystem m_particleSystem;

    /// <summary>Before it is first drawn. While this wakes, the effect is not on yet and could not play.</summary>
    protected override void OnFirstFrame()
    {
        m_particleSystem.Play(children: false);
        m_particleSystem.Simulate(m_particleSystem.MainDuration);
        if (!m_particleSystem.PlayOnWake) m_particleSystem.Stop(children: false);
    }
}
