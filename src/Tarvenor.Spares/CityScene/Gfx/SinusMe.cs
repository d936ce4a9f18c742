namespace Tarvenor.CityScene.Gfx;

/// <summary>Lets its object bob up and down.</summary>
public sealed class SinusMe : Component
{
    /// <summary>Radians per second.</summary>
    [Authored] public float m_rotationFrequency = 1;
    /// <summary>The highest vertical speed, in units per second.</summary>
    [Authored] public float m_Amplitude = 1;
    /// <summary>Seconds.</summary>
    [Authored] public float m_timeOffset;

    protected override void OnFrame() =>
        Transform.Position += Vector3.UnitY * (float)(Math.Sin((Time.Now + m_timeOffset) * m_rotationFrequency) * m_Amplitude * Time.Delta);
}
