namespace Tarvenor.Ui.Widgets.Scrolling;

/// <summary>An edge of a scroll view.</summary>
public enum GradientAlignment
{
    Top = 0,
    Bottom = 1,
    Left = 2,
    Right = 3,
}
