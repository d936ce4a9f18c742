namespace Tarvenor.CityScene.Environment;

/// Air and light of one side of the city.
public sealed record EnvironmentParams
{
    /// Also the fog; its alpha is the most that fog covers.
    public Color32 m_skyBottomColor = new(128, 255, 128, 255);
    public Color32 m_sunColor = new(255, 255, 255, 255);
    /// From the sides, from above, from below.
    public Color32 m_ambientColor = new(255, 255, 255, 255), m_ambientColorSky = new(255, 255, 255, 255), m_ambientColorGround = new(128, 128, 128, 255);
    public float m_fogStartDistance = 180, m_fogEndDistance = 550, m_fogDensity = 1;
    public float m_shadowStrength = 1;
    public float m_IBLBrightness = 1;
}
