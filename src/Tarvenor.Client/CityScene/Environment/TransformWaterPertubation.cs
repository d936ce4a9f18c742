namespace Tarvenor.CityScene.Environment;

/// Rocks a floating object.
public sealed class TransformWaterPertubation : Component
{
    /// Degrees.
    [Authored] public float m_amplitude = 1.8f;
    /// Radians per second.
    [Authored] public float m_frequency = 1.31f;
    Quaternion m_initialRotation;

    protected override void OnFirstFrame() => m_initialRotation = Transform.LocalRotation;

    protected override void OnFrame()
    {
        float now = (float)Time.Now;
        Transform.LocalRotation = m_initialRotation * Maths.FromAngles(new(
            2 * m_amplitude * MathF.Sin(now * m_frequency),
            m_amplitude * MathF.Sin((now + 2) * (m_frequency - 0.5f)), 0));
    }
}
