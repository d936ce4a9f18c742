namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Lets drags on this object begin with the first movement.</summary>
public sealed class UiSkipDragThreshold : Component, IPointerDown
{
    public void OnPointerDown(PointerEvent e) => e.UseDragThreshold = false;
}
