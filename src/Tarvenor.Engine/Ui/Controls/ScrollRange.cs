namespace Tarvenor.Engine;

/// <summary>Calculates positions and limits in a scroll view along one axis.</summary>
static class ScrollRange
{
    /// <summary>Returns the distance back into the allowed range.
    /// If the content is smaller than the view, it is aligned to its lower (0) or upper (1) end.</summary>
    public static float WayBack(float at, float size, float view, float viewSize, float small)
    {
        float low = view + viewSize - size, high = view;
        if (size <= viewSize) low = high = view + (viewSize - size) * small;
        float back = at < low ? low - at : at > high ? high - at : 0;
        return MathF.Abs(back) < 0.01f ? 0 : back;
    }

    /// <summary>Returns the shortest movement that makes the whole part visible.</summary>
    public static float WayInto(float at, float size, float view, float viewSize)
    {
        if (at + size > view + viewSize) return view + viewSize - at - size;
        return at < view ? view - at : 0;
    }

    /// <summary>Returns the rectangle in the space of the view. Rotations are not supported.</summary>
    public static Rect AreaOf(RectTransform part, RectTransform view)
    {
        Vector2 min = part.Rect.Min, max = part.Rect.Max;
        for (Transform? t = part; t != null && t != view; t = t.Parent)
        {
            Vector2 scale = new(t.LocalScale.X, t.LocalScale.Y), at = new(t.LocalPosition.X, t.LocalPosition.Y);
            min = min * scale + at;
            max = max * scale + at;
        }
        return Rect.FromMinMax(min, max);
    }
}
