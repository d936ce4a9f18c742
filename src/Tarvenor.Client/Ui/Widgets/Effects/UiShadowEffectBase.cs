using System.Runtime.InteropServices;

namespace Tarvenor.Ui.Widgets.Effects;

/// Draws a graphic several times, the copies in one colour beneath it.
public abstract class UiShadowEffectBase : MeshModifier
{
    [Authored] Color m_color = new(0, 0, 0, 0.5f);
    [Authored] Vector2 m_effectDistance = new(1, -1);
    /// The copies are as clear as the graphic's own corners.
    [Authored] public bool m_useGraphicAlpha;

    public Color EffectColor { get => m_color; set => Set(ref m_color, value); }
    /// In the units of the graphic.
    public Vector2 EffectDistance { get => m_effectDistance; set => Set(ref m_effectDistance, value); }

    /// <param name="offsets">Of the copies, in units of the distance, from back to front.</param>
    protected void AddCopies(VertexBuilder v, ReadOnlySpan<Vector2> offsets)
    {
        int vertices = v.Count, indices = v.Indices.Count;
        if (vertices == 0) return;
        v.SetCount(vertices * (offsets.Length + 1));
        CollectionsMarshal.SetCount(v.Indices, indices * (offsets.Length + 1));
        for (int copy = 1; copy <= offsets.Length; copy++)
        {
            Repeat(v.Positions, vertices, copy);
            Repeat(v.Colors, vertices, copy);
            Repeat(v.Uv0, vertices, copy);
            Repeat(v.Uv1, vertices, copy);
            Repeat(v.Uv2, vertices, copy);
            Repeat(v.Uv3, vertices, copy);
            Repeat(v.Normals, vertices, copy);
            Repeat(v.Tangents, vertices, copy);
            var all = CollectionsMarshal.AsSpan(v.Indices);
            for (int i = 0; i < indices; i++) all[copy * indices + i] = all[i] + copy * vertices;
        }
        for (int copy = 0; copy < offsets.Length; copy++)
        {
            var offset = offsets[copy] * m_effectDistance;
            ApplyShadowInplace(CollectionsMarshal.AsSpan(v.Positions), CollectionsMarshal.AsSpan(v.Colors), m_color, copy * vertices, (copy + 1) * vertices, offset.X, offset.Y, m_useGraphicAlpha);
        }
    }

    public static void ApplyShadowInplace(Span<Vector3> positions, Span<Color32> colors, Color32 color, int start, int end, float x, float y, bool useGraphicAlpha)
    {
        for (int i = start; i < end; i++)
        {
            positions[i] += new Vector3(x, y, 0);
            colors[i] = useGraphicAlpha ? color with { A = (byte)(color.A * colors[i].A >> 8) } : color;
        }
    }

    static void Repeat<T>(List<T> stream, int count, int copy)
    {
        var all = CollectionsMarshal.AsSpan(stream);
        all[..count].CopyTo(all[(copy * count)..]);
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Graphic?.MarkMeshDirty();
    }
}
