using Tarvenor.Frame;

namespace Tarvenor.Core.Behaviours;

/// <summary>Hovers over a chosen thing of a scene, bobbing and turning.</summary>
public sealed class IndicatorArrow : SceneView<IndicatorArrow>
{
    /// <summary>How high above its target it floats, and how far it is from its lowest point to its highest.</summary>
    [Authored] public float m_baseOffset = 10, m_amplitude = 10;
    /// <summary>Bobs per second, and degrees per second.</summary>
    [Authored] public float m_frequency = 1, m_rotationFrequency = 0.1f;

    double m_timeRunning;
    Transform? m_slotTransform;
    Renderer? m_renderer;

    /// <summary>Without a thing it hides, and keeps its target.</summary>
    public void UpdateIndicator(SceneObject? thing)
    {
        m_renderer?.Enabled = thing.Exists();
        if (thing.OrNone() is { } target) SetAtSlot(target);
    }

    public void SetAtSlot(SceneObject thing)
    {
        if (thing.Transform != m_slotTransform) (m_slotTransform, m_timeRunning) = (thing.Transform, 0);
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_renderer = Get<Renderer>();
    }

    protected override void OnFrame()
    {
        if (m_slotTransform.OrNone() is { } target)
        {
            float height = m_baseOffset + m_amplitude / 2 * (float)Math.Sin(m_timeRunning * Math.Tau * m_frequency);
            Transform.Position = target.Position + Vector3.UnitY * height;
            Transform.Rotation *= Maths.FromAngles(new(0, Time.Delta * m_rotationFrequency, 0));
        }
        m_timeRunning += Time.Delta;
    }
}
