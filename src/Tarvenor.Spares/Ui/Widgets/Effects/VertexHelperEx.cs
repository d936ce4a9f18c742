namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Lets a mesh modifier work on quads of four vertices, in whatever way the graphic shares its vertices between triangles.</summary>
public static class VertexHelperEx
{
    const int CORNERS = 4, STREAMED = 6;

    static readonly Vector2[] s_unitQuad = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];

    /// <summary>The coordinates of a quad's corners within the quad.</summary>
    public static ReadOnlySpan<Vector2> UnitQuad => s_unitQuad;

    /// <summary>The two triangles of a quad name its corners 2 and 0 twice.</summary>
    static ReadOnlySpan<int> Triangles => [0, 1, 2, 2, 3, 0];
    static ReadOnlySpan<int> CornersInStream => [0, 1, 2, 4];

    /// <summary>Replaces the contents of the lists. An incomplete last quad is left out.</summary>
    /// <param name="indices">Gets the triangles of the quads.</param>
    public static void GetUiVertexStreamQuads(this VertexBuilder v, List<UiVertex> quads, List<int>? indices = null)
    {
        quads.Clear();
        indices?.Clear();
        for (int first = 0; first + STREAMED <= v.Indices.Count; first += STREAMED)
        {
            if (indices != null)
                foreach (int corner in Triangles) indices.Add(quads.Count + corner);
            foreach (int place in CornersInStream) quads.Add(v[v.Indices[first + place]]);
        }
    }

    /// <summary>Vertices that make no whole quad are left out.</summary>
    public static void AddUiVertexStreamQuads(this VertexBuilder v, List<UiVertex> quads)
    {
        for (int first = 0; first + CORNERS <= quads.Count; first += CORNERS) v.AddQuad(quads[first], quads[first + 1], quads[first + 2], quads[first + 3]);
    }

    /// <summary>Replaces the graphic's geometry.</summary>
    public static void SetUiVertexStreamQuads(this VertexBuilder v, List<UiVertex> quads)
    {
        v.FastClear();
        v.AddUiVertexStreamQuads(quads);
    }
}
