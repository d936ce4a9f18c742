namespace Tarvenor.Ui.Framework.States;

/// <summary>The states of a `UiStyleSwitcher`.</summary>
public enum UiStyleSwitcherState
{
    Default = 0,
    Disabled = 1,
    Selected = 2,
}
