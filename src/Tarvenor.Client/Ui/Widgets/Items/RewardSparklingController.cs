/*
 * Runs one countdown, first from the delay and then from the repeat interval, and plays the
 * particle system whenever it ends. Enabling the object starts the countdown, and disabling it
 * stops and clears the particles.
 */
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Items;

/// <summary>Plays a sparkle on a reward after a delay, and again at a fixed interval while the reward is shown.</summary>
public sealed class RewardSparklingController : UiServerDrivenView
{
    const float NO_DELAY = 0.0001f;

    float m_secondsToNextPlay;

    [Authored] public ParticleSystem m_particleSystem;
    [Authored] public float m_repeatAfterSeconds;
    [Authored] public float m_secondsDelay;

    public void Play()
    {
        // Restarts the countdown, so a call from outside also postpones the next repeat.
        m_secondsToNextPlay = m_repeatAfterSeconds;
        m_particleSystem.Play();
    }

    public void Stop()
    {
        m_particleSystem.Stop();
        m_particleSystem.Clear();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_secondsToNextPlay = m_secondsDelay;
        // Without a delay, the sparkle does not wait for the next frame.
        if (m_secondsDelay < NO_DELAY) Play();
    }

    protected override void OnFrame()
    {
        m_secondsToNextPlay -= Time.Delta;
        if (m_secondsToNextPlay < NO_DELAY) Play();
    }

    protected override void OnDisabled()
    {
        Stop();
        base.OnDisabled();
    }
}
