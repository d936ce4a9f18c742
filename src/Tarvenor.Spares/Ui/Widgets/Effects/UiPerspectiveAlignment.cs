namespace Tarvenor.Ui.Widgets.Effects;

/// The edge that `UiPerspectiveEffect` leaves in place.
public enum UiPerspectiveAlignment
{
    Left = 0,
    Top = 1,
    Right = 2,
    Bottom = 3,
}
