namespace Tarvenor.Ui.Framework.States;

/// The states of a `UiStyleSwitcher`.
public enum UiStyleSwitcherState
{
    Default = 0,
    Disabled = 1,
    Selected = 2,
}
