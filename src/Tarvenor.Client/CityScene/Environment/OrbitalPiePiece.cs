namespace Tarvenor.CityScene.Environment;

/// A part of the circle around the city, with the look that it has from there.
public sealed class OrbitalPiePiece
{
    /// Degrees clockwise from +z.
    public float m_start, m_end;
    /// None for a gap between two pieces.
    public EnvironmentParams? m_params;
    /// Before a gap: the piece that ends there.
    internal int m_before;
    float m_fogStart;

    public Vector3 StartDirection => Ground.Polar(m_start, 1);
    public Vector3 EndDirection => Ground.Polar(m_end, 1);

    /// Remembers how far away the camera is, so that the fog keeps its distance to the city when the camera goes nearer.
    public void CalculateFog(Camera camera, EnvironmentParams look) => m_fogStart = look.m_fogStartDistance - camera.Transform.LocalPosition.Length();
    public float GetFogStart(Camera camera, EnvironmentParams look) =>
        m_fogStart - (look.m_fogStartDistance - camera.Transform.LocalPosition.Length()) + look.m_fogStartDistance;
    public static float GetFogEnd(float fogStart, EnvironmentParams look) => look.m_fogEndDistance - look.m_fogStartDistance + fogStart;
}
