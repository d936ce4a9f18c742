namespace Tarvenor.CityScene.Environment;

/// <summary>A section of the circle around the city, with the environment that is shown from there.</summary>
public sealed class OrbitalPiePiece
{
    /// <summary>Degrees clockwise from +z.</summary>
    public float m_start, m_end;
    /// <summary>Null for a gap between two sections.</summary>
    public EnvironmentParams? m_params;
    /// <summary>For a gap: the index of the section before it.</summary>
    internal int m_before;
    float m_fogStart;

    public Vector3 StartDirection => Ground.Polar(m_start, 1);
    public Vector3 EndDirection => Ground.Polar(m_end, 1);

    /// <summary>Stores the camera's distance, so that the fog keeps its distance from the city when the camera moves closer.</summary>
    public void CalculateFog(Camera camera, EnvironmentParams look) => m_fogStart = look.m_fogStartDistance - camera.Transform.LocalPosition.Length();
    public float GetFogStart(Camera camera, EnvironmentParams look) =>
        m_fogStart - (look.m_fogStartDistance - camera.Transform.LocalPosition.Length()) + look.m_fogStartDistance;
    public static float GetFogEnd(float fogStart, EnvironmentParams look) => look.m_fogEndDistance - look.m_fogStartDistance + fogStart;
}
