using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>A development aid: added to the map's camera, it circles over the map without any input.</summary>
public sealed class WmTestCamera : WmBehaviour
{
    const float RADIUS = 30;

    /// <summary>Quarter turns per second.</summary>
    [Authored] public float m_speed = 0.1f;

    Vector3 m_camPos;
    float m_angle;

    protected override void OnFirstFrame() => m_camPos = Transform.Position;

    protected override void OnFrame()
    {
        m_angle += m_speed * Time.Delta * MathF.PI / 2;
        Transform.Position = m_camPos + new Vector3(MathF.Sin(m_angle) + 1, 0, MathF.Cos(m_angle) + 1) * RADIUS;
    }
}
