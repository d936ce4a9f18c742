/*
 * Tints the vertex colours of a graphic each time its mesh is built. `Modify` cuts the vertices
 * into runs, one for the whole graphic or one for each letter, and `Paint` measures each run along
 * the chosen axis. `At` turns a vertex's share of that extent into the colour by which its own is
 * multiplied.
 */
using System.Runtime.InteropServices;

namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Multiplies the colours of a graphic by a gradient.</summary>
public sealed class UiGradientColorModifier : MeshModifier
{
    public enum Direction
    {
        Vertical = 0,
        Horizontal = 1,
    }

    const int VERTICES_PER_LETTER = 4;

    /// <summary>In a horizontal gradient, the top colour is on the right. Call `NotifyDirty` after changing these fields.</summary>
    [Authored] public Color m_colorTop = new(1, 0, 0), m_colorCenter = Color.White, m_colorBottom = new(0, 0, 1);
    [Authored] public bool m_useCenterColor, m_perLetter;
    [Authored] public Direction m_direction;

    public void NotifyDirty() => Graphic?.MarkMeshDirty();

    protected override void Modify(VertexBuilder v)
    {
        // The count must divide by 4 in per-letter mode, or the last slice would run past the end.
        // With 10 vertices, the colours stay as they are.
        if (v.Count < 2 || m_perLetter && v.Count % VERTICES_PER_LETTER != 0) return;
        int each = m_perLetter ? VERTICES_PER_LETTER : v.Count;
        for (int first = 0; first < v.Count; first += each)
            Paint(CollectionsMarshal.AsSpan(v.Positions).Slice(first, each), CollectionsMarshal.AsSpan(v.Colors).Slice(first, each));
    }

    void Paint(ReadOnlySpan<Vector3> positions, Span<Color32> colors)
    {
        int axis = m_direction == Direction.Vertical ? 1 : 0;
        float min = float.MaxValue, max = float.MinValue;
        foreach (var position in positions) (min, max) = (Math.Min(min, position[axis]), Math.Max(max, position[axis]));
        // Without any extent along the axis, the share would be 0 / 0.
        if (max <= min) return;
        for (int i = 0; i < colors.Length; i++) colors[i] = colors[i] * At((positions[i][axis] - min) / (max - min));
    }

    /// <summary>
    /// With a centre colour, each half of the range is stretched to 0 to 1: a share of 0.75 gives 2
    /// * 0.75 - 1 = 0.5, halfway from centre to top.
    /// </summary>
    Color At(float share) =>
        !m_useCenterColor ? Color.Lerp(m_colorBottom, m_colorTop, share)
        : share <= 0.5f ? Color.Lerp(m_colorBottom, m_colorCenter, 2 * share)
        : Color.Lerp(m_colorCenter, m_colorTop, 2 * share - 1);
}
