using System.Runtime.InteropServices;

namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Helpers that mesh effects share.</summary>
public static class VertexStreams
{
    /// <summary>The list's own storage. Fetch it again after the list has grown.</summary>
    public static Span<T> AsSpan<T>(this List<T> stream) => CollectionsMarshal.AsSpan(stream);

    public static Rect PositionBounds(this VertexBuilder v)
    {
        var bounds = Bounds.Of(v.Positions.AsSpan());
        return new(bounds.Min.AsVector2(), bounds.Size.AsVector2());
    }

    public static Rect BoundsOf(ReadOnlySpan<Vector2> points)
    {
        if (points.IsEmpty) return default;
        Vector2 min = points[0], max = points[0];
        foreach (var point in points)
        {
            min = Vector2.Min(min, point);
            max = Vector2.Max(max, point);
        }
        return Rect.FromMinMax(min, max);
    }

    /// <summary>Makes the graphic's canvas pass these channels to its shaders.</summary>
    public static void RequireChannels(this Graphic graphic, VertexChannels channels) => graphic.Canvas?.ExtraChannels |= channels;
}
