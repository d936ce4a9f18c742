using Tarvenor.Core;

namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>A parallax tilt: a background image moves against the mouse and springs back when the mouse rests.</summary>
public sealed class UiAccelerometerImageModifier : Component
{
    /// <summary>The largest offset, and the margin by which the target overhangs its anchors.</summary>
    [Authored] public Vector2 m_range;
    /// <summary>The offset that one frame adds while the mouse moves at one window height per second.</summary>
    [Authored] public Vector2 m_scale;
    /// <summary>The share of the offset that is lost per sixtieth of a second.</summary>
    [Authored] public Vector2 m_damping;
    [Authored] public RectTransform m_target;
    readonly LowPassFilter m_dampX = new(0.1f, 0), m_dampY = new(0.1f, 0);
    Vector2 m_offset;
    Vector2? m_lastMouse;

    public void ApplyToTarget(Vector2 offset)
    {
        m_target.OffsetMin = -offset - m_range;
        m_target.OffsetMax = -offset + m_range;
    }

    protected override void OnEnabled() => m_lastMouse = null;

    protected override void OnFrame()
    {
        var rate = (Input.Mouse - m_lastMouse ?? Vector2.Zero) / (Screen.Height * Time.UnscaledDelta);
        m_lastMouse = Input.Mouse;
        var offset = Vector2.Clamp(m_offset + rate * m_scale, -m_range, m_range);
        m_offset = new(Damp(m_dampX, offset.X, m_damping.X), Damp(m_dampY, offset.Y, m_damping.Y));
        ApplyToTarget(m_offset);
    }

    static float Damp(LowPassFilter filter, float value, float speed)
    {
        filter.Speed = speed;
        filter.Set(value);
        filter.TargetValue = 0;
        return filter.Process();
    }
}
