/*
 * Computes the tilt in each frame from the clock and applies it to the rotation held on the first
 * frame, so the tilt does not add up over time.
 */
namespace Tarvenor.CityScene.Environment;

/// <summary>Rocks a floating object.</summary>
public sealed class TransformWaterPertubation : Component
{
    /// <summary>Degrees.</summary>
    [Authored] public float m_amplitude = 1.8f;
    /// <summary>Radians per second.</summary>
    [Authored] public float m_frequency = 1.31f;
    Quaternion m_initialRotation;

    protected override void OnFirstFrame() => m_initialRotation = Transform.LocalRotation;

    protected override void OnFrame()
    {
        float now = (float)Time.Now;
        // With the default amplitude, X swings by 3.6 degrees either way and Y by 1.8.
        Transform.LocalRotation = m_initialRotation * Maths.FromAngles(new(
            2 * m_amplitude * MathF.Sin(now * m_frequency),
            m_amplitude * MathF.Sin((now + 2) * (m_frequency - 0.5f)), 0));
    }
}
