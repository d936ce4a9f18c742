namespace Tarvenor.Ui.Widgets.Buttons;

/// A drag begins with the first movement.
public sealed class UiSkipDragThreshold : Component, IPointerDown
{
    public void OnPointerDown(PointerEvent e) => e.UseDragThreshold = false;
}
