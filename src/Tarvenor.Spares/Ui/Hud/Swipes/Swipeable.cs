namespace Tarvenor.Ui.Hud.Swipes;

/// <summary>Forwards the drags on its object to a swipe controller elsewhere.</summary>
public sealed class Swipeable : Component, IBeginDrag, IDrag, IEndDrag
{
    [Authored] public SwipeController m_swipeController;

    public void OnBeginDrag(PointerEvent e) => m_swipeController.OnBeginDrag(e);
    public void OnDrag(PointerEvent e) => m_swipeController.OnDrag(e);
    public void OnEndDrag(PointerEvent e) => m_swipeController.OnEndDrag(e);
}
