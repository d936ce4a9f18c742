namespace Tarvenor.Engine;

/// Where parts of a scroll view lie and how far they may go, along one axis.
static class ScrollRange
{
    /// The way back into the allowed range. Content that is smaller than the view lies at one of its ends: 0 the lower, 1 the upper one.
    public static float WayBack(float at, float size, float view, float viewSize, float small)
    {
        float low = view + viewSize - size, high = view;
        if (size <= viewSize) low = high = view + (viewSize - size) * small;
        float back = at < low ? low - at : at > high ? high - at : 0;
        return MathF.Abs(back) < 0.01f ? 0 : back;
    }

    /// The shortest way that shows all of it.
    public static float WayInto(float at, float size, float view, float viewSize)
    {
        if (at + size > view + viewSize) return view + viewSize - at - size;
        return at < view ? view - at : 0;
    }

    /// In the space of the view. Nothing in a scroll view is turned.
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
