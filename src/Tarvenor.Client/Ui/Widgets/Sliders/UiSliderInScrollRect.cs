using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Widgets.Sliders;

/// A slider in a list. It leaves the list its drags, and moves only when a tap ends on it, so that nobody changes an amount while he scrolls.
public class UiSliderInScrollRect : Slider
{
    /// Of the list, in units per second: a press on one that is faster only stops it.
    const float ALLOW_SLIDER_CLICK_TILL_VELOCITY_THRESHOLD = 150;

    bool m_allowValueChange;

    ScrollView? ParentScroller => Get<UiPassOppositeDragToScrollRect>()?.ScrollRect;

    /// The list needs the threshold to tell a tap from a drag.
    public override void OnPotentialDrag(PointerEvent e) { }

    public override void OnPointerDown(PointerEvent e)
    {
        m_allowValueChange = true;
        if (ParentScroller is not { } list) return;
        float pace = MathF.Abs(list.Vertical ? list.Velocity.Y : list.Velocity.X);
        m_allowValueChange = pace < ALLOW_SLIDER_CLICK_TILL_VELOCITY_THRESHOLD;
        list.Stop();
        if (m_allowValueChange) return;
        list.OnBeginDrag(e);
        e.DragTarget = list.SceneObject;
    }

    public override void OnDrag(PointerEvent e)
    {
        if (m_allowValueChange) base.OnDrag(e);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (m_allowValueChange && (e.Delta == Vector2.Zero || HasMovementInOppositeDirection(e.Delta))) base.OnPointerDown(e);
        ParentScroller?.Stop();
        base.OnPointerUp(e);
    }

    /// Across the way of the list.
    public bool HasMovementInOppositeDirection(Vector2 delta)
    {
        var way = Vector2.Abs(delta);
        return ParentScroller is { Vertical: false } ? way.Y > way.X : way.X > way.Y;
    }
}
