namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>Implemented by the content of a scroll view to name the object that should be visible at first.</summary>
public interface IScrollable
{
    RectTransform? GetScrollTarget();
}
