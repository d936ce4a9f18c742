namespace Tarvenor.Ui.Widgets.Scrolling;

/// The content of a scroll view that knows what the player should see first.
public interface IScrollable
{
    RectTransform? GetScrollTarget();
}
