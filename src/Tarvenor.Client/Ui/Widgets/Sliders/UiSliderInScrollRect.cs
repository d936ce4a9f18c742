using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Widgets.Sliders;

/// <summary>A slider in a list. Presses move it only when they end, and drags along the list scroll the list, so that scrolling changes no amounts.</summary>
public class UiSliderInScrollRect : Slider
{
    /// <summary>In units per second. A press while the list scrolls faster does not change the value.</summary>
    const float ALLOW_SLIDER_CLICK_TILL_VELOCITY_THRESHOLD = 150;

    bool m_allowValueChange;

    ScrollView? ParentScroller => Get<UiPassOppositeDragToScrollRect>()?.ScrollRect;

    /// <summary>The list needs the threshold to tell a tap from a drag.</summary>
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
        if (m_allowValueChange && (!e.IsDragging || HasMovementInOppositeDirection(e.Delta))) base.OnPointerDown(e);
        ParentScroller?.Stop();
        base.OnPointerUp(e);
    }

    /// <summary>True for movement across the scroll axis of the list.</summary>
    public bool HasMovementInOppositeDirection(Vector2 delta)
    {
        var way = Vector2.Abs(delta);
        return ParentScroller is { Vertical: false } ? way.Y > way.X : way.X > way.Y;
    }
}
