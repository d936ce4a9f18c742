using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Lets the object's scale oscillate around its rest scale, each axis on its own.</summary>
public sealed class UiScaleAnim : UiBehaviour
{
    const float SINE_SCALE = MathF.Tau, SINE_OFFSET = MathF.PI / 2;

    /// <summary>Oscillations per second.</summary>
    [Authored] public Vector3 m_speed = Vector3.One;
    /// <summary>The phase at the start, in whole oscillations.</summary>
    [Authored] public Vector3 m_offset;
    [Authored] public Vector3 m_strength = new(0.1f);
    [Authored] public bool m_resetOnStop = true;
    Vector3 m_angles;

    public Vector3 DefaultScale { get; set; }

    /// <summary>One oscillation per unit, starting at its peak.</summary>
    public static float Sin(float angle01) => MathF.Sin(SINE_SCALE * angle01 + SINE_OFFSET);

    protected override void OnWake() => DefaultScale = Transform.LocalScale;

    protected override void OnFrame()
    {
        m_angles += m_speed * Time.Delta;
        m_angles -= Vector3.Truncate(m_angles);         // whole turns would only cost precision
        var angles = m_offset + m_angles;
        Transform.LocalScale = DefaultScale * (Vector3.One + m_strength * new Vector3(Sin(angles.X), Sin(angles.Y), Sin(angles.Z)));
    }

    protected override void OnDisabled()
    {
        if (m_resetOnStop) Transform.LocalScale = DefaultScale;
        m_angles = default;
    }
}
