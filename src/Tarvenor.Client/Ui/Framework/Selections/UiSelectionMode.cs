namespace Tarvenor.Ui.Framework.Selections;

/// What a tap on a building means.
public enum UiSelectionMode
{
    Default = 0,
    Move = 1,
}
