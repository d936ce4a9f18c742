namespace Tarvenor.Ui.Hud.Swipes;

/// One stroke of a finger, and whether it was a swipe: nearly level, long enough, and the shorter the quicker.
/// <param name="minDistance">In parts of the screen's width.</param>
/// <param name="threshold">The same; reached by a stroke of the reference time at its real length, by a quicker one sooner.</param>
sealed class SwipeStroke(float minDistance, float threshold, float referenceSeconds)
{
    /// The cosine of about 26 degrees.
    const float LEVEL = 0.9f;

    double m_startTime;

    public Vector2? Start { get; private set; }

    public void Begin(Vector2 position) => (Start, m_startTime) = (position, Time.UnscaledNow);

    /// None if it was no swipe.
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
