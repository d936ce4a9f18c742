namespace Tarvenor.Ui.Hud.Swipes;

/// <summary>Reports drags, swipes and clicks on its object through callbacks.</summary>
public sealed class SwipeController : Component, IBeginDrag, IDrag, IEndDrag, IPointerClick
{
    [Authored] public float m_minSwipeDistance = 0.05f, m_swipeThresholdWithReferenceTime = 0.25f, m_referenceTimeForSwipeThreshold = 0.4f;
    SwipeStroke? m_stroke;

    public Action? m_onSwipeLeft, m_onSwipeRight;
    /// <summary>The first argument is the position where the drag began.</summary>
    public Action<Vector2, PointerEvent>? m_onDragLeft, m_onDragRight;
    /// <summary>Called at the end of a drag that was not a swipe.</summary>
    public Action? m_onDragEnd;
    public Action? m_onClick;

    SwipeStroke Stroke => m_stroke ??= new(m_minSwipeDistance, m_swipeThresholdWithReferenceTime, m_referenceTimeForSwipeThreshold);

    public void OnBeginDrag(PointerEvent e)
    {
        Stroke.Begin(e.Position);
        OnDrag(e);
    }

    public void OnDrag(PointerEvent e)
    {
        if (Stroke.Start is not { } start) return;
        if (start.X > e.Position.X) m_onDragLeft?.Invoke(start, e);
        else if (start.X < e.Position.X) m_onDragRight?.Invoke(start, e);
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (Stroke.Start == null) return;
        var call = Stroke.End(e.Position) switch
        {
            SwipeDirection.Left => m_onSwipeLeft,
            SwipeDirection.Right => m_onSwipeRight,
            _ => m_onDragEnd,
        };
        call?.Invoke();
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (Stroke.Start == null) m_onClick?.Invoke();
    }
}
