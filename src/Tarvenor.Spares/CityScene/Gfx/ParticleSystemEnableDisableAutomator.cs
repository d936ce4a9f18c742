namespace Tarvenor.CityScene.Gfx;

/// <summary>Plays all particle systems below its object when it is switched on, and switches the object off when their last particle has died.</summary>
public sealed class ParticleSystemEnableDisableAutomator : Component
{
    readonly List<ParticleSystem> m_particles = [];

    protected override void OnWake() => GetAllInChildren(m_particles, inactive: true);

    protected override void OnEnabled()
    {
        foreach (var particles in m_particles) particles.Play(children: false);
    }

    protected override void OnFrame()
    {
        if (!m_particles.Exists(static particles => particles.IsAlive)) SceneObject.SetActive(false);
    }

    protected override void OnDisabled()
    {
        foreach (var particles in m_particles) particles.Stop(children: false);
        SceneObject.SetActive(false);
    }
}
