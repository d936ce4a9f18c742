namespace Tarvenor.CityScene.Gfx;

/// <summary>Turns its object about its own axes.</summary>
public sealed class RotateMe : Component
{
    /// <summary>Degrees per second.</summary>
    [Authored] public float m_rotationFrequency = -25;
    /// <summary>The share of that speed for each axis.</summary>
    [Authored] public Vector3 m_multiplier = Vector3.UnitZ;

    protected override void OnFrame() => Transform.Rotation *= Maths.FromAngles(m_multiplier * (Time.Delta * m_rotationFrequency));
}
