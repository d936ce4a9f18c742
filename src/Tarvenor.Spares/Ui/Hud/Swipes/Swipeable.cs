namespace Tarvenor.Ui.Hud.Swipes;

/// Forwards the drags on its object to a swipe controller elsewhere.
public sealed class Swipeable : Component, IBeginDrag, IDrag, IEndDrag
{
    [Authored] public SwipeController m_swipeController;

    public void OnBeginDrag(PointerEvent e) => m_swipeController.OnBeginDrag(e);
    public void OnDrag(PointerEvent e) => m_swipeController.OnDrag(e);
    public void OnEndDrag(PointerEvent e) => m_swipeController.OnEndDrag(e);
}
