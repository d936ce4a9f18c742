namespace Tarvenor.Ui.Widgets.Buttons;

/// The interaction state of a button.
public enum UiSelectionState
{
    Normal = 0,
    Highlighted = 1,
    Pressed = 2,
    Disabled = 3,
}
