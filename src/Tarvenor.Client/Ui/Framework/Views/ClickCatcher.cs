namespace Tarvenor.Ui.Framework.Views;

/// Tells of clicks on its area.
public class ClickCatcher : Component, IPointerClick
{
    public event Action<PointerEvent>? OnClick;

    public void OnPointerClick(PointerEvent e) => OnClick?.Invoke(e);
}
