namespace Tarvenor.CityScene.Guardians;

/// On the model of the pit: what shines around the guardian that stands there.
public sealed class GuardianPedestal : Component
{
    /// Played when another guardian takes the place as a preview, and when one becomes the city's guardian.
    [Authored] public ParticleSystem m_selectParticle, m_setParticle;
    /// On while the guardian is more than a preview.
    [Authored] public ParticleSystem m_activeParticle;
}
