namespace Tarvenor.WorldMap.Cameras;

/// <summary>How the camera flies.</summary>
public sealed class WmCameraAnimation
{
    public float m_minUnitsPerSecond = 10;
    /// <summary>Longer flights go faster instead of taking more seconds than this.</summary>
    public float m_maxDuration = 3;
    public Curve m_curve = Curve.EaseInOut(0, 0, 1, 1);

    public float DurationOf(float length) => MathF.Min(length / m_minUnitsPerSecond, m_maxDuration);
}
