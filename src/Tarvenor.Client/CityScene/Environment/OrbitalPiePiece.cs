namespace Tarvenor.CityScene.Environment;

/// A section of the circle around the city, with the environment that is shown from there.
public sealed class OrbitalPiePiece
{
    /// Degrees clockwise from +z.
    public float m_start, m_end;
    /// Null for a gap between two sections.
    public EnvironmentParams? m_params;
    /// For a gap: the index of the section before it.
    internal int m_before;
    float m_fogStart;

    public Vector3 StartDirection => Ground.Polar(m_start, 1);
    public Vector3 EndDirection => Ground.Polar(m_end, 1);

    /// Stores the camera's distance, so that the fog keeps its distance from the city when the camera moves closer.
    public void CalculateFog(Camera camera, EnvironmentParams look) => m_fogStart = look.m_fogStartDistance - camera.Transform.LocalPosition.Length();
    public float GetFogStart(Camera camera, EnvironmentParams look) =>
        m_fogStart - (look.m_fogStartDistance - camera.Transform.LocalPosition.Length()) + look.m_fogStartDistance;
    public static float GetFogEnd(float fogStart, EnvironmentParams look) => look.m_fogEndDistance - look.m_fogStartDistance + fogStart;
}
