namespace Tarvenor.CityScene.Guardians;

/// The particle effects of the pit's pedestal.
public sealed class GuardianPedestal : Component
{
    /// Played for a new preview, and when a guardian becomes the city's guardian.
    [Authored] public ParticleSystem m_selectParticle, m_setParticle;
    /// Active while the pedestal shows the city's guardian.
    [Authored] public ParticleSystem m_activeParticle;
}
