namespace Tarvenor.CityScene.Gfx;

/// Turns its object about its own axes.
public sealed class RotateMe : Component
{
    /// Degrees per second.
    [Authored] public float m_rotationFrequency = -25;
    /// The share of that speed for each axis.
    [Authored] public Vector3 m_multiplier = Vector3.UnitZ;

    protected override void OnFrame() => Transform.Rotation *= Maths.FromAngles(m_multiplier * (Time.Delta * m_rotationFrequency));
}
