namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Passes drags along the scroll axis from a control to the enclosing scroll view.</summary>
public sealed class UiPassOppositeDragToScrollRect : Component, IBeginDrag
{
    /// <summary>Found above the control.</summary>
    [Authored] public ScrollView? m_scrollRect;

    public ScrollView? ScrollRect => m_scrollRect = m_scrollRect.OrNone() ?? Transform.Parent?.GetInParents<ScrollView>(inactive: true);

    public void OnBeginDrag(PointerEvent e)
    {
        if (ScrollRect is not { } view) return;
        var way = Vector2.Abs(e.Delta);
        if (view.Vertical ? way.X >= way.Y : way.X <= way.Y) return;
        view.OnBeginDrag(e);
        e.DragTarget = view.SceneObject;
    }
}
