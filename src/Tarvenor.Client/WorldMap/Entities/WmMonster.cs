using System.Collections;
using Tarvenor.Core;
using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The root component of a figure that is a monster on a tile or a guardian in a march.</summary>
public sealed class WmMonster : Component
{
    public const string MONSTER_TAG = "Monster", TROOP_TAG = "Troop";
    /// <summary>The animator's integer parameter that holds a <see cref="WmAnimationState"/>.</summary>
    public const string ANIMATION_STATE = "AnimState";

    const float FULL_EMISSION = 5, GUARDIAN_SCALE = 0.7f;

    static readonly int s_dissolve = Shader.Id("_Dissolve"), s_emissive = Shader.Id("_Emissive"), s_colorB = Shader.Id("_ColorB");

    [Authored] public float m_transitionSpan = 0.6f;
    [Authored] public WmPlayRandomAnimation m_playRandomAnimation;
    [Authored] public Animator m_animator;
    [Authored] public SphereCollider m_collider;
    [Authored] public Material m_defaultMaterial;
    [Authored] public SkinnedRenderer m_renderer;
    /// <summary>In tiles a second, at the clip's own speed. 0 for one that flies or floats.</summary>
    [Authored] public float m_walkSpeed;

    Routine? m_transition;

    public Animator Animator => m_animator;
    public SphereCollider Collider => m_collider;
    public Material DefaultMaterial => m_defaultMaterial;
    /// <summary>The tile of a monster.</summary>
    public IntVector2 GridPos { get; set; }
    /// <summary>The march of a guardian.</summary>
    public MapDataMarch? MarchData { get; set; }

    /// <summary>Guardians are drawn smaller, so that a column does not hide what it passes.</summary>
    public bool UseAsMarchGuardian
    {
        set
        {
            if (m_collider.Exists()) m_collider.SceneObject.Tag = value ? TROOP_TAG : MONSTER_TAG;
            m_playRandomAnimation.Enabled = !value;
            Transform.LocalScale = new(value ? GUARDIAN_SCALE : 1);
        }
    }

    /// <summary>Unless it happens instantly, the default look dissolves while the new one lights up beneath it.</summary>
    public void SetMaterial(Material material, bool performInstantly)
    {
        StopCoroutine(m_transition);
        if (performInstantly || !SceneObject.ActiveInHierarchy) m_renderer.SharedMaterials = [material];
        else m_transition = StartCoroutine(Transition(material));
    }

    IEnumerator Transition(Material target)
    {
        Material rising = new(target), dissolving = new(m_defaultMaterial);
        m_renderer.SharedMaterials = [rising, dissolving];
        double startedAt = Time.Now;
        try
        {
            for (float dissolve = 0; dissolve < 0.999f;)
            {
                dissolve = Maths.Clamp01((float)(Time.Now - startedAt) / m_transitionSpan);
                rising.Set(s_emissive, FULL_EMISSION * dissolve);
                rising.Set(s_colorB, Color.Lerp(Color.Clear, Theme.GhostRim, dissolve));
                dissolving.Set(s_dissolve, dissolve);
                yield return null;
            }
        }
        finally
        {
            m_renderer.SharedMaterials = [target];
        }
    }
}
