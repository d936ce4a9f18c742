using Tarvenor.Core;

namespace Tarvenor.CityScene.Buildings;

/// <summary>The scaffold of a construction site, which is built up at the start of the work.</summary>
public sealed class Scaffold : Component
{
    static readonly int s_scaffoldBuildUp = Animator.Hash("Scaffold_buildupClip");

    bool? m_isIdle;

    [Authored] public Animator? m_scaffoldAnimator;
    /// <summary>Dust during the build-up.</summary>
    [Authored] public SceneObject? m_particles;

    /// <summary>Repeated calls with the same value have no effect, so the build-up plays once.</summary>
    public void SetIdle(bool idle)
    {
        if (m_isIdle == idle) return;
        m_isIdle = idle;
        if (idle) m_scaffoldAnimator.OrNone()?.Play(s_scaffoldBuildUp, 0, 0.95f);
        else m_scaffoldAnimator.OrNone()?.Rebind();
        m_particles.SetSafeActive(!idle);
    }
}
