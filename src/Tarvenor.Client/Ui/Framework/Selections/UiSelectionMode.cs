namespace Tarvenor.Ui.Framework.Selections;

/// Whether a tap selects a building or moves it.
public enum UiSelectionMode
{
    Default = 0,
    Move = 1,
}
