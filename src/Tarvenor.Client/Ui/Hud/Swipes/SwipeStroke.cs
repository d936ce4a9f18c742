namespace Tarvenor.Ui.Hud.Swipes;

/// <summary>Decides whether a drag was a swipe: nearly horizontal, and long enough for its duration.</summary>
/// <param name="minDistance">The least length, as a share of the screen's width.</param>
/// <param name="threshold">The length that a drag of the reference duration must exceed, as a share of the screen's width. Faster drags may be shorter.</param>
sealed class SwipeStroke(float minDistance, float threshold, float referenceSeconds)
{
    /// <summary>The cosine of about 26 degrees.</summary>
    const float LEVEL = 0.9f;

    double m_startTime;

    public Vector2? Start { get; private set; }

    public void Begin(Vector2 position) => (Start, m_startTime) = (position, Time.UnscaledNow);

    /// <summary>Null if the drag was not a swipe.</summary>
    public SwipeDirection? End(Vector2 position)
    {
        if (Start is not { } start) return null;
        Start = null;
        var way = start - position;
        if (way == Vector2.Zero || MathF.Abs(Vector2.Normalize(way).X) < LEVEL) return null;
        float factor = MathF.Max(MathF.Min((float)(Time.UnscaledNow - m_startTime) / referenceSeconds, 1), 0.001f);
        bool swiped = MathF.Abs(way.X) / factor > threshold * Screen.Width && MathF.Abs(way.X) >= minDistance * Screen.Width;
        return !swiped ? null : way.X > 0 ? SwipeDirection.Left : SwipeDirection.Right;
    }
}
