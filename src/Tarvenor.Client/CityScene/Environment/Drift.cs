namespace Tarvenor.CityScene.Environment;

/// <summary>Rotates its object around the vertical axis.</summary>
public sealed class Drift : Component
{
    [Authored] public float m_degreesPerSecond;

    protected override void OnFrame() => Transform.LocalRotation = Maths.FromAngles(new(0, (float)(Time.Now * m_degreesPerSecond % 360), 0));
}
