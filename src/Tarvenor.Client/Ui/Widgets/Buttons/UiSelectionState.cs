namespace Tarvenor.Ui.Widgets.Buttons;

/// What the pointer does with a button.
public enum UiSelectionState
{
    Normal = 0,
    Highlighted = 1,
    Pressed = 2,
    Disabled = 3,
}
