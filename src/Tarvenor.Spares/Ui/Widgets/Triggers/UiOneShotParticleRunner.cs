using System.Collections;

namespace Tarvenor.Ui.Widgets.Triggers;

/// <summary>Owns a detached particle system: plays it, and destroys it once it has finished.</summary>
public sealed class UiOneShotParticleRunner : Component
{
    Routine? m_waitAndDestroy;
    double m_startTime;
    ParticleSystem m_particleSystem;

    /// <summary>Setting another system destroys the previous one with its object.</summary>
    public ParticleSystem ParticleSystem
    {
        get => m_particleSystem;
        set
        {
            if (m_particleSystem != value) Life.Destroy(m_particleSystem.OrNone()?.SceneObject);
            m_particleSystem = value;
        }
    }

    /// <summary>Plays from the start, also while the system is still playing.</summary>
    public void Play()
    {
        m_startTime = Time.Now;
        m_particleSystem.SceneObject.SetActive(true);
        m_particleSystem.Stop();
        m_particleSystem.Play();
    }

    /// <summary>Destroys the system's object when its main duration has passed since the last `Play`.</summary>
    public void MarkForDestruction()
    {
        if (m_waitAndDestroy is { IsRunning: true }) return;
        float remaining = m_particleSystem.MainDuration - (float)(Time.Now - m_startTime);
        if (remaining > 0 && SceneObject.ActiveInHierarchy) m_waitAndDestroy = StartCoroutine(WaitAndDestroy(remaining));
        else Life.Destroy(m_particleSystem.SceneObject);
    }

    IEnumerator WaitAndDestroy(float seconds)
    {
        yield return new WaitSeconds(seconds);
        Life.Destroy(m_particleSystem.SceneObject);
    }
}
