namespace Tarvenor.Ui.Framework.Selections;

/// <summary>Whether a tap selects a building or moves it.</summary>
public enum UiSelectionMode
{
    Default = 0,
    Move = 1,
}
