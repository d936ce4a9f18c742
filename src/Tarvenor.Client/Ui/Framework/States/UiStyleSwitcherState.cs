namespace Tarvenor.Ui.Framework.States;

/// How a view looks in one of its states.
public enum UiStyleSwitcherState
{
    Default = 0,
    Disabled = 1,
    Selected = 2,
}
