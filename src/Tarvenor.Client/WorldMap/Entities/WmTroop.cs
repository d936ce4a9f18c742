using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The root component of a figure that marches: a soldier, a merchant or a raven.</summary>
public sealed class WmTroop : Component
{
    [Authored] public Animator m_animator;
    [Authored] public SphereCollider m_collider;
    [Authored] public SkinnedRenderer m_renderer;
    /// <summary>In tiles a second, at the clip's own speed. 0 for one that flies.</summary>
    [Authored] public float m_walkSpeed;

    public Animator Animator => m_animator;
    public SphereCollider Collider => m_collider;
    public MapDataMarch? MarchData { get; set; }
}
