/*
 * Polls touch 0 once a frame, passes its begin and end to a SwipeStroke, and dispatches
 * TouchSwipeSignal when the stroke counts as a swipe.
 */
namespace Tarvenor.Ui.Hud.Swipes;

/// <summary>Detects swipes of the first finger or the mouse that begin on this object. They may end anywhere.</summary>
public sealed class TouchSwipeView : View
{
    [Inject] public TouchSwipeSignal TouchSwipeSignal { get; set; }

    [Authored] public float m_minSwipeDistance = 0.05f, m_swipeThresholdWithReferenceTime = 0.25f, m_referenceTimeForSwipeThreshold = 0.4f;
    SwipeStroke m_stroke = null!;

    public bool IsTouchEnabled { get; set; }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_stroke = new(m_minSwipeDistance, m_swipeThresholdWithReferenceTime, m_referenceTimeForSwipeThreshold);
    }

    protected override void OnFrame()
    {
        if (!IsTouchEnabled || Input.TouchCount == 0) return;
        var touch = Input.GetTouch(0);
        // Only the begin is tested against the rectangle. Without a recorded start, End returns
        // null, so a touch that began elsewhere dispatches nothing.
        if (touch.Phase == TouchPhase.Began && Rects.Contains(SceneObject.Rect!, touch.Position, null)) m_stroke.Begin(touch.Position);
        else if (touch.Phase == TouchPhase.Ended && m_stroke.End(touch.Position) is { } direction) TouchSwipeSignal.Dispatch(direction);
    }
}
