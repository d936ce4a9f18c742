namespace Tarvenor.CityScene.Gfx;

/// <summary>Turns the sky around the vertical axis through the global shader matrix "_Rotation", which "World/Starfield" reads.</summary>
public sealed class CubeMapRotation : Component
{
    static readonly int s_propertyID = Shader.Id("_Rotation");

    /// <summary>Degrees per second.</summary>
    [Authored] public float m_speed = 1.4f;

    protected override void OnFrame() =>
        Shader.SetGlobal(s_propertyID, Matrix4x4.CreateRotationY((float)(Time.Now * m_speed % 360) * Maths.DegreesToRadians));
}
