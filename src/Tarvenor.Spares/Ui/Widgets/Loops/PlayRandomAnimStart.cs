namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Starts an animator state at a random point whenever it is enabled, so that copies of one object do not move in step.</summary>
public sealed class PlayRandomAnimStart : Component
{
    [Authored] public Animator m_animator;
    [Authored] public string m_name = "";
    /// <summary>The range of the starting point, as shares of the clip's length.</summary>
    [Authored] public float m_start, m_end;

    protected override void OnEnabled() => m_animator.Play(Animator.Hash(m_name), normalizedTime: Rng.Shared.Range(m_start, m_end));
}
