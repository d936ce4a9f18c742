namespace Tarvenor.CityScene.Guardians;

/// <summary>The particle effects of the pit's pedestal.</summary>
public sealed class GuardianPedestal : Component
{
    /// <summary>Played for a new preview, and when a guardian becomes the city's guardian.</summary>
    [Authored] public ParticleSystem m_selectParticle, m_setParticle;
    /// <summary>Active while the pedestal shows the city's guardian.</summary>
    [Authored] public ParticleSystem m_activeParticle;
}
