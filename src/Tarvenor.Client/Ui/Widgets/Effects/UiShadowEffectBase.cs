using System.Runtime.InteropServices;

namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Base class for effects that draw offset copies of a graphic beneath it, in one colour.</summary>
public abstract class UiShadowEffectBase : MeshModifier
{
    [Authored] Color m_color = new(0, 0, 0, 0.5f);
    [Authored] Vector2 m_effectDistance = new(1, -1);
    /// <summary>Multiplies the alpha of the copies by that of the graphic's vertices.</summary>
    [Authored] public bool m_useGraphicAlpha;

    public Color EffectColor { get => m_color; set => Set(ref m_color, value); }
    /// <summary>In the units of the graphic.</summary>
    public Vector2 EffectDistance { get => m_effectDistance; set => Set(ref m_effectDistance, value); }

    /// <param name="offsets">Of the copies, in units of the distance, from back to front.</param>
    protected void AddCopies(VertexBuilder v, ReadOnlySpan<Vector2> offsets)
    {
        int vertices = v.Count, indices = v.Indices.Count;
        if (vertices == 0) return;
        CollectionsMarshal.SetCount(v.Indices, indices * (offsets.Length + 1));
        for (int copy = 1; copy <= offsets.Length; copy++)
        {
            v.CreateVertexCopy(0, vertices);
            CreateIndices(CollectionsMarshal.AsSpan(v.Indices), copy * indices, indices, copy * vertices);
        }
        for (int copy = 0; copy < offsets.Length; copy++)
        {
            var offset = offsets[copy] * m_effectDistance;
            ApplyShadowInplace(CollectionsMarshal.AsSpan(v.Positions), CollectionsMarshal.AsSpan(v.Colors), m_color,
                copy * vertices, (copy + 1) * vertices, offset.X, offset.Y, m_useGraphicAlpha);
        }
    }

    public static void ApplyShadowInplace(Span<Vector3> positions, Span<Color32> colors, Color32 color,
        int start, int end, float x, float y, bool useGraphicAlpha)
    {
        for (int i = start; i < end; i++)
        {
            positions[i] += new Vector3(x, y, 0);
            colors[i] = useGraphicAlpha ? color with { A = (byte)(color.A * colors[i].A >> 8) } : color;
        }
    }

    /// <summary>Repeats the first triangles for a copy of the vertices that begins at `offset`.</summary>
    public static void CreateIndices(Span<int> indices, int targetOffset, int count, int offset)
    {
        for (int i = 0; i < count; i++) indices[targetOffset + i] = indices[i] + offset;
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Graphic?.MarkMeshDirty();
    }
}
