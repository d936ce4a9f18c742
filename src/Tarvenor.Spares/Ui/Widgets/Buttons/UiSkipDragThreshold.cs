namespace Tarvenor.Ui.Widgets.Buttons;

/// Lets drags on this object begin with the first movement.
public sealed class UiSkipDragThreshold : Component, IPointerDown
{
    public void OnPointerDown(PointerEvent e) => e.UseDragThreshold = false;
}
