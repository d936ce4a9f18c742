using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.WorldMap.Views;

/// <summary>An arrow that bobs and slowly turns above a point of the map, at the same size on screen from any distance.</summary>
public sealed class WmIndicatorArrow : Component
{
    const float SCALE_PER_DISTANCE = 0.08f;

    [Authored] public float m_baseOffset = 10, m_amplitude = 10;
    /// <summary>Bobs per second.</summary>
    [Authored] public float m_frequency = 1;
    /// <summary>Degrees per second.</summary>
    [Authored] public float m_rotationFrequency = 0.1f;

    float m_timeRunning;
    Vector3 m_position, m_scale;

    public void SetAtGridPoint(Vector3 position)
    {
        m_timeRunning = 0;
        m_position = position;
    }

    protected override void OnWake() => m_scale = Transform.LocalScale;

    protected override void OnFrame()
    {
        if (UiManager.Instance?.GetSceneCamera() is not { } camera) return;
        float scale = SCALE_PER_DISTANCE * Vector3.Distance(m_position, camera.Transform.Position);
        float height = m_baseOffset + m_amplitude * 0.5f * MathF.Sin(m_timeRunning * MathF.Tau * m_frequency);
        Transform.Position = m_position + Vector3.UnitY * scale * height;
        Transform.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, Time.Delta * m_rotationFrequency * Maths.DegreesToRadians);
        Transform.LocalScale = m_scale * scale;
        m_timeRunning += Time.Delta;
    }
}
