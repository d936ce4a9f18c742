namespace Tarvenor.WorldMap.Cameras;

/// How the camera flies.
public sealed class WmCameraAnimation
{
    public float m_minUnitsPerSecond = 10;
    /// Longer flights go faster instead of taking more seconds than this.
    public float m_maxDuration = 3;
    public Curve m_curve = Curve.EaseInOut(0, 0, 1, 1);

    public float DurationOf(float length) => MathF.Min(length / m_minUnitsPerSecond, m_maxDuration);
}
