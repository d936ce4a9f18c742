namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Once started, plays the animator's "shake" state at random intervals.</summary>
public sealed class UiChestAnimation : Component
{
    static readonly int s_stateHash = Animator.Hash("shake");

    /// <summary>Seconds from one shake to the next.</summary>
    [Authored] public float m_idleTimeMin = 2, m_idleTimeMax = 3;
    [Authored] public Animator m_animator;
    float m_timer;
    bool m_idle = true;

    public void StartAnimation()
    {
        if (!m_idle) return;
        m_idle = false;
        RestartAnimation();
    }

    /// <summary>A shake that has begun plays to its end.</summary>
    public void StopAnimation() => m_idle = true;

    public void SetAnimationActive(bool active)
    {
        if (active) StartAnimation();
        else StopAnimation();
    }

    /// <summary>Shakes now.</summary>
    public void RestartAnimation()
    {
        m_animator.CrossFade(s_stateHash, 0);
        m_timer = Rng.Shared.Range(m_idleTimeMin, m_idleTimeMax);
    }

    protected override void OnFrame()
    {
        if (m_idle) return;
        m_timer -= Time.Delta;
        if (m_timer <= 0) RestartAnimation();
    }
}
