namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>The interaction state of a button.</summary>
public enum UiSelectionState
{
    Normal = 0,
    Highlighted = 1,
    Pressed = 2,
    Disabled = 3,
}
