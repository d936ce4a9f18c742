namespace Tarvenor.Ui.Framework.Views;

/// <summary>Raises an event for clicks on its area.</summary>
public class ClickCatcher : Component, IPointerClick
{
    public event Action<PointerEvent>? OnClick;

    public void OnPointerClick(PointerEvent e) => OnClick?.Invoke(e);
}
