namespace Tarvenor.Ui.Widgets.Scrolling;

/// An edge of a scroll view.
public enum GradientAlignment
{
    Top = 0,
    Bottom = 1,
    Left = 2,
    Right = 3,
}
