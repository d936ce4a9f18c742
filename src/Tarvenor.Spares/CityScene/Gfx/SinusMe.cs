namespace Tarvenor.CityScene.Gfx;

/// Lets its object bob up and down.
public sealed class SinusMe : Component
{
    /// Radians per second.
    [Authored] public float m_rotationFrequency = 1;
    /// The highest vertical speed, in units per second.
    [Authored] public float m_Amplitude = 1;
    /// Seconds.
    [Authored] public float m_timeOffset;

    protected override void OnFrame() =>
        Transform.Position += Vector3.UnitY * (float)(Math.Sin((Time.Now + m_timeOffset) * m_rotationFrequency) * m_Amplitude * Time.Delta);
}
