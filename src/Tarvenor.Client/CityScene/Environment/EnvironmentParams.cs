namespace Tarvenor.CityScene.Environment;

/// <summary>Fog and light settings.</summary>
public sealed record EnvironmentParams
{
    /// <summary>Also the colour of the fog. Its alpha is the fog's highest opacity.</summary>
    public Color32 m_skyBottomColor = new(128, 255, 128, 255);
    public Color32 m_sunColor = new(255, 255, 255, 255);
    /// <summary>Ambient light from the sides, from above and from below.</summary>
    public Color32 m_ambientColor = new(255, 255, 255, 255), m_ambientColorSky = new(255, 255, 255, 255), m_ambientColorGround = new(128, 128, 128, 255);
    public float m_fogStartDistance = 180, m_fogEndDistance = 550, m_fogDensity = 1;
    public float m_shadowStrength = 1;
    public float m_IBLBrightness = 1;
}
