using Tarvenor.Core;

namespace Tarvenor.CityScene.Buildings;

/// On a construction site: builds itself up, or stands already.
public sealed class Scaffold : Component
{
    static readonly int s_scaffoldBuildUp = Animator.Hash("Scaffold_buildupClip");

    bool? m_isIdle;

    [Authored] public Animator? m_scaffoldAnimator;
    /// Flies about while it builds itself up.
    [Authored] public SceneObject? m_particles;

    /// To be told the same again changes nothing: it is built up only once.
    public void SetIdle(bool idle)
    {
        if (m_isIdle == idle) return;
        m_isIdle = idle;
        if (idle) m_scaffoldAnimator.OrNone()?.Play(s_scaffoldBuildUp, 0, 0.95f);
        else m_scaffoldAnimator.OrNone()?.Rebind();
        m_particles.SetSafeActive(!idle);
    }
}
