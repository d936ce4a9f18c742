namespace Tarvenor.Ui.Widgets.Scrolling;

/// Implemented by the content of a scroll view to name the object that should be visible at first.
public interface IScrollable
{
    RectTransform? GetScrollTarget();
}
