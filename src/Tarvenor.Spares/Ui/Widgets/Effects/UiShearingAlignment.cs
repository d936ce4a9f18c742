namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>The line that `UiShearEffect` leaves in place. An edge that runs along the shearing axis counts as `Center`.</summary>
public enum UiShearingAlignment
{
    Center = 0,
    Left = 1,
    Top = 2,
    Right = 3,
    Bottom = 4,
}
