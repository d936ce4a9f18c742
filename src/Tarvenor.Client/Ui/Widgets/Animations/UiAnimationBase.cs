using System.Collections;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Animations;

/// <summary>Base class for running animations, which keeps their time. The objects are pooled.</summary>
public abstract class UiAnimationBase
{
    /// <summary>0..1; below 0 while the delay lasts.</summary>
    float m_animationValue, m_speedInv;
    bool m_waitForUserActionWhenFinished, m_finished;

    /// <summary>Advances the animation. Returns true once it has ended.</summary>
    public bool Process(float dt)
    {
        if (m_finished)
        {
            if (m_waitForUserActionWhenFinished) return false;
            StopAnimation();
            return true;
        }
        m_animationValue += m_speedInv * dt;
        if (m_animationValue <= 0) return false;
        if (m_animationValue < 1)
        {
            SetAnimationState(m_animationValue);
            return false;
        }
        if (m_waitForUserActionWhenFinished)
        {
            m_finished = true;
            return false;
        }
        CompleteImmediately();
        return true;
    }

    /// <summary>Ends an animation that waits for the player at its end.</summary>
    public void Continue() => m_waitForUserActionWhenFinished = false;

    public virtual void CompleteImmediately()
    {
        SetAnimationState(1);
        StopAnimation();
    }

    public virtual void StopAnimation() => m_animationValue = m_speedInv = 0;
    public virtual void SetAnimationState(float time) { }

    protected void StartTime(UiAnimationConfigBase config, float delay, float durationModifier)
    {
        m_speedInv = 1 / Math.Max(config.m_duration + durationModifier, UiAnimationController.MINIMUM_DURATION);
        m_animationValue = -m_speedInv * delay;
        (m_finished, m_waitForUserActionWhenFinished) = (false, config.m_waitForUserActionWhenFinished);
        PlaySounds(config.m_sounds, delay + durationModifier);
    }

    /// <param name="late">The seconds by which this animation ends later than configured.</param>
    static void PlaySounds(UiAnimationConfigBase.Sound[] sounds, float late)
    {
        foreach (var sound in sounds)
        {
            float delay = sound.delaySeconds + late;
            if (delay <= 0) GameSounds.Play(sound.sound, sound.volume);
            else UiBehaviour.StartCoroutineInRoutineRunner(PlayLater(sound, delay));
        }
    }

    static IEnumerator PlayLater(UiAnimationConfigBase.Sound sound, float delay)
    {
        yield return new WaitSeconds(delay);
        GameSounds.Play(sound.sound, sound.volume);
    }
}
