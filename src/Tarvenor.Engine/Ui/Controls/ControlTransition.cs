namespace Tarvenor.Engine;

/// The states of a control that change its appearance.
public enum ControlTransition
{
    /// Only the disabled state.
    None = 0,
    /// Also the highlighted and the pressed state.
    Looks = 1,
}
