using System.Runtime.InteropServices;

namespace Tarvenor.CityScene.Environment;

/// <summary>The sections of the circle around the city, each with its own look, and the gaps between them.</summary>
public sealed class OrbitModel : Component
{
    [Authored] public OrbitalPiePiece[] m_orbitalPiePieces = [];
    readonly List<OrbitalPiePiece> m_transitionAreas = new(4);

    public IReadOnlyList<OrbitalPiePiece> TransitionAreas => m_transitionAreas;

    public void InitTransitions()
    {
        m_transitionAreas.Clear();
        for (int i = 0; i < m_orbitalPiePieces.Length; i++)
        {
            float start = m_orbitalPiePieces[i].m_end, end = GetNextPiePiece(i).m_start;
            if (start != end) m_transitionAreas.Add(new() { m_start = start, m_end = end, m_before = i });
        }
    }

    public void InitFog(Camera camera)
    {
        foreach (var piece in m_orbitalPiePieces)
            if (piece.m_params is { } look) piece.CalculateFog(camera, look);
    }

    /// <summary>-1 if no section contains the direction. Directions exactly on an edge belong to no section.</summary>
    public int GetPiePieceIndex(Vector3 direction) => Find(m_orbitalPiePieces, direction);
    public int GetTransitionIndex(Vector3 direction) => Find(CollectionsMarshal.AsSpan(m_transitionAreas), direction);
    public OrbitalPiePiece GetPiePiece(int index) => m_orbitalPiePieces[index];
    public OrbitalPiePiece GetNextPiePiece(int index) => m_orbitalPiePieces[(index + 1) % m_orbitalPiePieces.Length];

    public static bool IsDirectionInsidePie(Vector3 d, Vector3 start, Vector3 end) => d.Z * start.X - d.X * start.Z < 0 && d.Z * end.X - d.X * end.Z > 0;

    /// <summary>Finds the two sections to blend for a direction, and the share of the second. Returns false if there are none.
    /// On an edge, the section after it counts: the camera may rest there, and the city would be seen through the fog of the map.</summary>
    public bool GetBlend(Vector3 direction, out int from, out int to, out float share) =>
        FindBlend(direction, out from, out to, out share)
        || FindBlend(direction + new Vector3(direction.Z, 0, -direction.X) * 1e-4f, out from, out to, out share);

    bool FindBlend(Vector3 direction, out int from, out int to, out float share)
    {
        from = to = GetPiePieceIndex(direction);
        share = 0;
        if (from >= 0) return true;
        int gap = GetTransitionIndex(direction);
        if (gap < 0) return false;
        var area = m_transitionAreas[gap];
        from = area.m_before;
        to = (from + 1) % m_orbitalPiePieces.Length;
        share = Maths.Clamp01(AngleBetween(area.StartDirection, direction) / AngleBetween(area.StartDirection, area.EndDirection));
        return true;
    }

    static int Find(ReadOnlySpan<OrbitalPiePiece> pieces, Vector3 direction)
    {
        for (int i = 0; i < pieces.Length; i++)
            if (IsDirectionInsidePie(direction, pieces[i].StartDirection, pieces[i].EndDirection)) return i;
        return -1;
    }

    static float AngleBetween(Vector3 a, Vector3 b) => MathF.Acos(Math.Clamp(Vector3.Dot(a, b), -1, 1));
}
