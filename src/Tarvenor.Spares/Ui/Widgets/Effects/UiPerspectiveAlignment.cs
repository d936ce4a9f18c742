namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>The edge that `UiPerspectiveEffect` leaves in place.</summary>
public enum UiPerspectiveAlignment
{
    Left = 0,
    Top = 1,
    Right = 2,
    Bottom = 3,
}
